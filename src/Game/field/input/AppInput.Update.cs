namespace app.manager;

public sealed partial class AppInput
{
    const float DeadZone = 0.1f;

    public Joystick? joyStick { get; set; }

    const InputButton inMenus = InputButton.Submit | InputButton.Cancel | InputButton.Pause | InputButton.Select;

    static readonly (string action, InputButton bits)[] buttons =
    [
        ("AttackA", InputButton.Submit | InputButton.AttackA), ("AttackB", InputButton.Cancel | InputButton.AttackB), ("SkillA", InputButton.ArtsA),
        ("SkillB", InputButton.ArtsB), ("Potion", InputButton.Potion), ("Dodge", InputButton.Dodge), ("Pause", InputButton.Pause),
        ("Select", InputButton.Select), ("Special", InputButton.Special),
    ];

    protected override void OnUpdate()
    {
        selectPending();
        var before = heldBits;
        bool wasMoving = isMoveInput;
        (heldBits, reservedBits, triggerBits) = (reservedBits, InputButton.None, InputButton.None);
        isMoveInput = isUIMoveInput = false;
        menuTriggers = InputButton.None;
        var down = readButtons();
        spentBits &= down;

        if (SystemManager.current.isAwaitAreaChange) return;
        if (isRestricted)
        {
            restrictTimer -= DeltaTimeController.global;
            return;
        }
        var game = GameManager.Instance;
        down &= ~spentBits;
        (menuBits, menuTriggers) = (down, down & ~menuBits);
        down &= ~mask;
        if (game is { restrictInput: true })
        {
            heldBits |= down & inMenus;
            isUIMoveInput = isPushed(World.Devices.Move);
        }
        else if (game is { isPause: true }) return;
        else
        {
            heldBits |= down;
            readMoves(wasMoving);
            mask = InputButton.None;
        }
        triggerBits = heldBits & ~before;
    }

    /// <summary>Escape is the pause in play and steps back in menus.</summary>
    InputButton readButtons()
    {
        var down = InputButton.None;
        foreach (var (action, bits) in buttons) if (World.Devices.IsHeld(action)) down |= bits;
        if (GameManager.Instance is null or { restrictInput: true } && World.Devices.IsHeld("Back")) down |= InputButton.Cancel;
        return down;
    }

    void readMoves(bool wasMoving)
    {
        var pushed = World.Devices.Move;
        if (isPushed(pushed)) isUIMoveInput = true;
        else if (joyStick is { isDragging: true } && (wasMoving || isPushed(joyStick.Position))) pushed = joyStick.Position;
        else return;
        isMoveInput = true;
        inputDirection = MathUtil.angle(pushed.X, pushed.Y);
        heldBits |= quarter(inputDirection);
    }

    static bool isPushed(Vector2 stick) => MathF.Abs(stick.X) >= DeadZone || MathF.Abs(stick.Y) >= DeadZone;

    static InputButton quarter(float angle) => GameModel.getDirection(angle) switch
    {
        Direction4.Up => InputButton.Up,
        Direction4.Right => InputButton.Right,
        Direction4.Down => InputButton.Down,
        _ => InputButton.Left,
    };
}
