/*
 * Lets the hero unlock and change classes and raise skills for orbs. The cards on the left stand
 * for jobs, and the rows on the right show the skills of the job in shown. Focus drives shown: a
 * lit card shows its own class, anything else brings back the hero's. Purchases run as tasks that
 * ask through the shared question, then change the game data and redraw by reflesh.
 */
namespace app.gui;

/// <summary>Classes and their skills, for orbs. Whatever class is lit shows its skills: one sees what one would learn.</summary>
public sealed class GUIOrbShop : GUIScreen
{
    const ushort ClassPrice = 40;
    const float Height = 76, Step = 81;

    /// <summary>
    /// Indexed by job, like classes, locks, marks and prices, and its length sets how many cards
    /// there are. The first class has no flag to set.
    /// </summary>
    static readonly GameFlag[] flags = [GameFlag.None, GameFlag.Class_Warrior, GameFlag.Class_Wizard];
    static readonly SystemText[] kinds = [SystemText.Passive, SystemText.Dodge, SystemText.Awakening]; // by SkillKind

    readonly ButtonControl[] classes = new ButtonControl[flags.Length];
    readonly Image[] locks = new Image[flags.Length], marks = new Image[flags.Length];
    readonly Figures[] prices = new Figures[flags.Length];
    GUIOrbEdit[] orbs = [];
    int shown;

    static GameData game => GameData.current;
    static CharacterData hero => game.inventory.hero;

    /// <summary>The hero's own, or the last one for a traveller, who learns nothing here.</summary>
    int ownClass => Math.Min(hero.classId, classes.Length - 1);

    protected override bool isLarge => true;

    protected override void build(SceneObject layout)
    {
        var (stage, window) = Widgets.largeWindow(layout, TextTable.getSystem(SystemText.Class));
        GUIGem.addPurse(stage);
        Widgets.label(stage, TextTable.getMessage(ScenarioMessageId.Orb_Shop_Message), Grid.bottomLeft(18, 6, 420, 14), Inks.Small).Color = Inks.quiet;
        for (int i = 0; i < classes.Length; i++) addClass(window, i);
        orbs = [.. Enum.GetValues<SkillKind>().Select(skill => new GUIOrbEdit(window, skill, Grid.topLeft(214, 16 + (int)skill * Step, 390, Height)))];
        foreach (var orb in orbs) orb.AddButton.onClicked = () => Run(() => raise(orb));
        var keys = KeyRow.add(stage, close);
        keys.add("AttackA", SystemText.OK);
        shown = ownClass;
        reflesh();
        // Starts on the first skill the hero can afford, or else on the card of his class.
        focus.setDefault(Array.Find(orbs, static orb => orb.buildable)?.AddButton ?? classes[shown]);
        focus.onSelected = element =>
        {
            // Lighting card 2 shows job 2. Moving on to a skill row finds no card, gives -1 and
            // falls back to ownClass.
            int lit = Array.FindIndex(classes, card => card.Object == element);
            shown = lit < 0 ? ownClass : lit;
            reflesh();
        };
    }

    protected override void update()
    {
        // Goes on only if the pointer is in use and not pressed, so hovering is enough. Keys with
        // a resting mouse are left alone, or the pointer would pull the focus back to where it
        // lies.
        if (AppInput.isByKeys && World.Interface.IsMouseAtRest || World.Devices.Touches[0] is not { IsPressed: false, Position: var place }) return;
        if (Array.Find(orbs, orb => orb.AddButton.Object.Get<Rect>()!.Contains(place)) is { } wanted) goTo(wanted);
    }

    /// <summary>Another class's skills can't be chosen. Whoever goes to one wants to learn, so those of the hero's own class come back.</summary>
    bool goTo(GUIOrbEdit orb)
    {
        // False means there is nothing to switch: the hero's skills are already shown, or his
        // class has no card here. As onMoved passes this on, the move then isn't used up.
        if (shown == hero.classId || hero.classId >= classes.Length) return false;
        // Selecting the row sets off onSelected, which puts shown back to the hero's class and
        // makes the rows clickable again.
        focus.select(orb.AddButton.Object);
        return true;
    }

    void addClass(SceneObject window, int job)
    {
        // A move to the right goes to the skill row at the same height. orbs is still empty when
        // the cards are made, but the lambda reads it only when a move comes.
        var card = Widgets.button(window, TextTable.getSystem(SystemText.Fighter + job), Grid.topLeft(14, 16 + job * Step, 190, Height), IconSprites.classes[job], 11, 60);
        (classes[job], card.onClicked, card.onMoved) = (card, () => onClassButton(job), way => way.X > 0 && goTo(orbs[job]));
        locks[job] = Widgets.fitted(card.Object, IconSprites.locks[0], Grid.topRight(8, 8, 16, 16));
        prices[job] = Widgets.figures(card.Object, $"{ClassPrice}", Grid.bottomRight(12, 12, 26, 11), TextAlign.Right);
        Widgets.picture(prices[job].Object, InterfaceSprites.orb, Grid.topLeft(-4, -3, 16, 16));
        marks[job] = Widgets.corners(card.Object);
    }

    void reflesh()
    {
        for (int i = 0; i < classes.Length; i++)
        {
            bool isLocked = !game.isClassUnlocked((PlayerClass)i);
            (locks[i].Enabled, prices[i].Object.Active, marks[i].Enabled) = (isLocked, isLocked, i == hero.classId);
            prices[i].Color = game.orbs < ClassPrice ? Inks.worse : Vector4.One;
        }
        foreach (var orb in orbs) orb.reflesh(shown);
    }

    /// <summary>
    /// An unlocked class is taken at once and free of charge. A locked one is refused if the orbs
    /// don't suffice, and otherwise leads to the question.
    /// </summary>
    void onClassButton(int job)
    {
        if (game.isClassUnlocked((PlayerClass)job)) selectClass(job);
        else if (game.orbs < ClassPrice) Widgets.refuse(prices[job]);
        else Run(() => unlockClass(job));
    }

    /// <summary>From now on the hero is one, with the skills that he has in it.</summary>
    void selectClass(int job)
    {
        // Must come first: both the player's values and the rows drawn by reflesh go by the hero's
        // class.
        hero.classId = (byte)job;
        GameManager.Instance?.primaryPlayer?.onEquipmentChanged();
        reflesh();
    }

    async Task unlockClass(int job)
    {
        question.picture = Assets.Get(IconSprites.classes[job]);
        foreach (var skill in Enum.GetValues<SkillKind>())
            question.details.Add((box, rect) => Widgets.nameAndValue(box, TextTable.getSystem(kinds[(int)skill]), GUIOrbEdit.getName(job, skill), rect));
        // The orbs are counted again after the answer, since time has passed while the question
        // stood open. Without a yes that second test isn't reached.
        if (await confirmPrice(TextTable.getSystem(SystemText.Fighter + job), ScenarioMessageId.System_Unlock_Class, ClassPrice) && game.orbs >= ClassPrice)
        {
            game.spendOrbs(ClassPrice);
            game.setFlag(flags[job]);
            selectClass(job);
        }
        await question.closeAsync(Lifetime);
    }

    /// <summary>
    /// Text, picture and price are all taken before the question appears. orb.build tests once more
    /// by itself, so the redraw afterwards is right whether or not anything was bought.
    /// </summary>
    async Task raise(GUIOrbEdit orb)
    {
        if (!orb.buildable)
        {
            orb.refuse();
            return;
        }
        question.picture = Assets.Get(IconSprites.classSkills[hero.classId][(int)orb.SkillIndex]);
        if (await confirmPrice(orb.offer, ScenarioMessageId.ClassReinforcement, orb.price)) orb.build();
        reflesh();
        await question.closeAsync(Lifetime);
    }

    async Task<bool> confirmPrice(string offer, ScenarioMessageId asked, int price)
    {
        question.text = $"{offer}\n{TextTable.getMessage(asked)}";
        question.setPrice(TextTable.getMessage(ScenarioMessageId.Consume_Orb), $"{price}", InterfaceSprites.orb);
        return await question.showYesNo(Lifetime) == MessageBoxResult.Yes;
    }

    public override void close()
    {
        // A second call must not save again. Choosing or unlocking a class asks for no save of its
        // own, so the one below covers it.
        if (!isOpen) return;
        base.close();
        SystemManager.current.requestSave();
    }
}
