namespace app.manager;

public sealed partial class AppInput
{
    const float DeadZone = 0.1f;

    /// <summary>The stick on the screen, if there is one.</summary>
    public Joystick? joyStick { get; set; }

    protected override void OnUpdate()
    {
        selectPending();
        var before = heldBits;
        bool wasMoving = isMoveInput;
        (heldBits, reservedBits, triggerBits) = (reservedBits, InputButton.None, InputButton.None);
        isMoveInput = isUIMoveInput = false;

        if (SystemManager.current.isAwaitAreaChange) return;
        if (isRestricted)
        {
            restrictTimer -= DeltaTimeController.global;
            return;
        }
        var game = GameManager.Instance;
        if (game is { restrictInput: true }) readMenu();
        else if (game is { isPause: true }) return;
        else
        {
            readPlay(wasMoving);
            if (game == null) read("Back", InputButton.Cancel);
            mask = InputButton.None;
        }
        triggerBits = heldBits & ~before;
    }

    void readMenu()
    {
        read("AttackA", InputButton.Submit);
        read("AttackB", InputButton.Cancel);
        read("Back", InputButton.Cancel);
        read("Pause", InputButton.Pause);
        read("Select", InputButton.Select);
        isUIMoveInput = isPushed(World.Devices.Move);
    }

    void readPlay(bool wasMoving)
    {
        read("AttackA", InputButton.Submit | InputButton.AttackA);
        read("AttackB", InputButton.Cancel | InputButton.AttackB);
        read("SkillA", InputButton.ArtsA);
        read("SkillB", InputButton.ArtsB);
        read("Potion", InputButton.Potion);
        read("Dodge", InputButton.Dodge);
        read("Pause", InputButton.Pause);
        read("Select", InputButton.Select);
        read("Special", InputButton.Special);

        var pushed = World.Devices.Move;
        if (isPushed(pushed)) isUIMoveInput = true;
        else if (joyStick is { isDragging: true } && (wasMoving || isPushed(joyStick.Position))) pushed = joyStick.Position;
        else return;
        isMoveInput = true;
        inputDirection = MathUtil.angle(pushed.X, pushed.Y);
        heldBits |= quarter(inputDirection);
    }

    void read(string action, InputButton bits)
    {
        if (World.Devices.IsHeld(action)) heldBits |= bits & ~mask;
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
