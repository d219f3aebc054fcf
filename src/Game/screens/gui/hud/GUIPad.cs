/*
 * Builds the action slots, the dodge buttons and the potion button in OnCreate(), and in
 * OnUpdate() copies the hero's weapons, charges, locks and potions into them. A press is handed to
 * AppInput and not carried out here; refused skills come back by reading AppInput's triggers.
 * Other code steers the pad through shown, which hides buttons, and isInteract, which must be set
 * again for every update because the update clears it. The layout is made anew when the height of
 * the area changes.
 */
namespace app.gui;

/// <summary>The buttons of play at the lower right: what the hero holds, how far its charge is, and what he could use here.</summary>
[Runs(Phase.Effects)]
public sealed class GUIPad : Component
{
    static readonly Sprite[] signs = [.. InterfaceSprites.padSigns.Select(Assets.Get)]; // by the constants below
    static readonly Vector4 skillAReadyColor = new(0.9f, 0, 1, 1), skillBReadyColor = new(0, 1, 1, 1), specialReadyColor = new(1, 0.7f, 0, 1);
    const float Drained = 0.4f;
    const int Locked = 0, NoWeaponA = 1, NoWeaponB = 2, NoSkillA = 3, NoSkillB = 4, Ultimate = 5, Interact = 6;

    ActionSlot equipmentA = null!, equipmentB = null!, skillA = null!, skillB = null!, special = null!;
    SceneObject potionButton = null!;
    Image flask = null!;
    /// <summary>
    /// The index is the value of config.dodgeButtonMode at which that button is seen.
    /// </summary>
    SceneObject[] dodges = [];
    (InputButton Button, SceneObject Slot)[] slots = [];
    Figures potionCount = null!;
    (int held, int capacity) shownPotions = (-1, 0);
    Rect area = null!;
    float height;

    /// <summary>The buttons that are to be seen.</summary>
    public InputButton shown
    {
        get;
        set
        {
            // slots holds no dodge button, so showDodge() reads this value in every update
            // instead. The starting value goes straight into the field and does not run through
            // this setter.
            if (value == field) return;
            field = value;
            foreach (var (button, slot) in slots) slot.Active = value.HasFlag(button);
        }
    } = InputButton.All;

    /// <summary>Something can be used: told anew in every frame.</summary>
    public bool isInteract { get; set; }

    /// <summary>The first attack shows that it would use something.</summary>
    public bool isInteractMode => Object.IsActiveInScene && equipmentA.sprite == signs[Interact];

    public static GUIPad add(SceneObject hud)
    {
        var all = new SceneObject("Pad", hud);
        all.Add(Rect.Fill());
        return all.Add<GUIPad>();
    }

    protected override void OnCreate()
    {
        area = Object.Get<Rect>()!;
        potionButton = Widgets.picture(Object, InterfaceSprites.slots[0], Grid.bottomRight(0, 0, 36, 36)).Object;
        potionButton.Add(new GUICustomButton { pressAction = () => AppInput.Instance?.reserveButton(InputButton.Potion), Repeats = false });
        flask = Widgets.picture(potionButton, InterfaceSprites.potion, Grid.middle(0, 0, 32, 32));
        flask.SetNativeSize();
        potionCount = Widgets.figures(potionButton, "", Grid.bottomRight(3, 7, 30, 9), TextAlign.Right);
        Widgets.key(potionButton, "Potion", Grid.bottom(0, -14, 18, 19));

        equipmentA = ActionSlot.add(Object, "AttackA", () => AppInput.Instance?.setAttackA());
        equipmentB = ActionSlot.add(Object, "AttackB", () => AppInput.Instance?.setAttackB());
        skillA = ActionSlot.add(Object, "SkillA", () => AppInput.Instance?.setArtsA(), readyColor: skillAReadyColor);
        skillB = ActionSlot.add(Object, "SkillB", () => AppInput.Instance?.setArtsB(), readyColor: skillBReadyColor);
        special = ActionSlot.add(Object, "Special", () => AppInput.Instance?.setSpecial(), readyColor: specialReadyColor);
        special.Object.Get<GUICustomButton>()!.onButtonDown = special.refuse; // it presses nothing before it is full
        dodges = [.. InterfaceSprites.dodgeActions.Select(dodge)];

        slots =
        [
            (InputButton.AttackA, equipmentA.Object), (InputButton.AttackB, equipmentB.Object), (InputButton.ArtsA, skillA.Object),
            (InputButton.ArtsB, skillB.Object), (InputButton.Special, special.Object), (InputButton.Potion, potionButton),
        ];

        // Gathered after the slots and dodge buttons exist: a button added later would get neither
        // a StepAside nor a place in the resetter's list.
        var buttons = new List<GUICustomButton>();
        Object.GetAllBelow(buttons);
        foreach (var button in buttons) StepAside.add(button.Object, Grid.fill());
        Object.Add(new GUIButtonResetter { Buttons = buttons });
        resetLayout();

        SceneObject dodge(SpriteId look)
        {
            var made = ActionSlot.add(Object, "Dodge", () => AppInput.Instance?.reserveButton(InputButton.Dodge), false);
            made.show(look, Assets.Get(InterfaceSprites.dodge));
            return made.Object;
        }
    }

    /// <summary>
    /// Gives null if there is none: a dodge mode outside the array yields the default, and a button
    /// missing from slots yields an empty pair whose Slot is null.
    /// </summary>
    public SceneObject? find(InputButton button) => button == InputButton.Dodge
        ? dodges.ElementAtOrDefault(SystemManager.config.dodgeButtonMode)
        : Array.Find(slots, slot => slot.Button == button).Slot;

    /// <summary>
    /// Remembers the height it was made for. OnUpdate() compares with that, so a changed height is
    /// laid out again at the next update and an unchanged one costs nothing.
    /// </summary>
    public void resetLayout()
    {
        height = area.Size.Y;
        GUIButtonLayout.initLayout([potionButton, equipmentA.Object, equipmentB.Object, skillA.Object, skillB.Object, special.Object, .. dodges]);
    }

    protected override void OnUpdate()
    {
        if (height != area.Size.Y) resetLayout();
        showDodge();
        // Without a hero the layout and the dodge buttons are still kept up, but the slots keep
        // their last picture and isInteract is not cleared.
        if (GameManager.Instance?.primaryPlayer is not { } hero) return;
        showPotions(hero);
        // The sign for using takes the place of weapon A, and isInteractMode knows the state by
        // comparing this very sprite. Another picture here would have to be changed there, too.
        if (isInteract) equipmentA.show(InterfaceSprites.actions[0], signs[Interact]);
        else show(equipmentA, hero.weaponA, NoWeaponA, hero.gathering(true));
        show(equipmentB, hero.weaponB, NoWeaponB, hero.gathering(false));
        // Cleared after it has been read, so that weapon A is back at the next update unless
        // somebody sets it again.
        isInteract = false;

        if (AppInput.Instance is { } input) // the gauges are still those from before the press
        {
            if (input.isSkillATrigger) skillA.refuse();
            if (input.isSkillBTrigger) skillB.refuse();
            if (input.isSpecialTrigger) special.refuse();
        }
        // Level 0 locks both skills, 1 opens A, and 2 opens B as well.
        int skills = GameData.current.getUpgradeLevel(ShopUpgradeKind.Skill);
        if (skills < 1) skillA.lockUp(signs[Locked]);
        else show(skillA, hero.skillWeaponA, NoSkillA, hero.skillChargeA.rate());
        if (skills < 2) skillB.lockUp(signs[Locked]);
        else show(skillB, hero.skillWeaponB, NoSkillB, hero.skillChargeB.rate());
        if (hero.getCurrentSkillLevel(SkillKind.Ult) < 1) special.lockUp(signs[Locked]);
        else special.show(InterfaceSprites.actions[3], signs[Ultimate], hero.specialRate);
    }

    /// <summary>
    /// Without an item the slot gets the empty picture and the sign for what is missing, and the
    /// charge is dropped. Otherwise the rarity, as a number, picks the entry of actions.
    /// </summary>
    static void show(ActionSlot slot, ItemData? item, int without, float? charge = null)
    {
        if (item == null) slot.show(InterfaceSprites.emptyAction, signs[without]);
        else slot.show(InterfaceSprites.actions[(int)item.rarity], item.getSprite(), charge);
    }

    /// <summary>
    /// Writes the figures when count or capacity has changed. shownPotions begins with -1 held,
    /// from which a count of 0 or more differs, so the first call writes. At 0 of 3 the flask loses
    /// its colour and its alpha falls to 0.4.
    /// </summary>
    void showPotions(Player hero)
    {
        var now = (hero.potion, GameData.current.potionCapacity);
        if (now == shownPotions) return;
        shownPotions = now;
        potionCount.Write(now.potion, now.potionCapacity);
        (flask.Saturation, flask.Alpha) = now.potion > 0 ? (1, 1) : (0, Drained);
    }

    /// <summary>
    /// At most one dodge button is seen: the one whose index is the chosen mode, and none while
    /// shown lacks Dodge.
    /// </summary>
    void showDodge()
    {
        for (int i = 0; i < dodges.Length; i++) dodges[i].Active = (shown & InputButton.Dodge) != 0 && SystemManager.config.dodgeButtonMode == i;
    }
}
