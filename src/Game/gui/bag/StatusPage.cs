namespace app.gui;

/// <summary>Who the hero is, in numbers.</summary>
sealed class StatusPage : ScreenPage
{
    const float Width = 291, Step = 29;

    public StatusPage(Place on)
    {
        var hero = GameManager.Instance!.primaryPlayer!;
        var (game, record, figures) = (SystemManager.gameData, hero.characterData, HeroFigures.of(hero.characterData));
        string next = record.level >= 50 ? "---" : $"{record.exp}/{ParameterMaster.getLevelExp(record.level)}";
        string attack = TextTable.getSystem(SystemText.Weapon), skill = TextTable.getSystem(SystemText.Skill);
        (string Name, string Value)[] rows =
        [
            (TextTable.getSystem(SystemText.Name), record.name), (TextTable.getSystem(SystemText.Class), TextTable.getSystem(SystemText.Fighter + record.classId)),
            (TextTable.getSystem(SystemText.Level), $"{record.level}"), ("EXP", next), ("HP", $"{hero.hp}/{hero.maxHP}"),
            (TextTable.getSystem(SystemText.PlayTime), game.playTimeText), (TextTable.getSystem(SystemText.Defeated), $"{game.achievements.defeatCount}"),
            (TextTable.getSystem(SystemText.Defence), $"{figures.defence}"), (TextTable.getSystem(SystemText.Vitality), $"{figures.vitality}"),
            (TextTable.getSystem(SystemText.Strength), $"{figures.muscle}"), (TextTable.getSystem(SystemText.Magic), $"{figures.intelligence}"),
            (attack + " A", $"{figures.attacks.X}"), (attack + " B", $"{figures.attacks.Y}"),
            (skill + " A", $"{figures.attacks.Z}"), (skill + " B", $"{figures.attacks.W}"),
        ];
        if (!GearSlots.isOpen(EquipSlot.SkillWeaponB)) rows = rows[..^1];
        if (!GearSlots.isOpen(EquipSlot.SkillWeaponA)) rows = rows[..^1];
        for (int i = 0; i < rows.Length; i++) Widgets.fact(on.sheet, rows[i].Name, rows[i].Value, place(i));

        var hide = Widgets.toggleRow(on.sheet, TextTable.getSystem(SystemText.HideHelm), place(rows.Length), record.hasFlags(CharacterFlag.HideHelm));
        hide.Changed += on =>
        {
            if (on) record.setFlags(CharacterFlag.HideHelm);
            else record.clearFlags(CharacterFlag.HideHelm);
            hero.applySprites();
        };

        static Rect place(int i) => Grid.topLeft(14 + i / 8 * (Width + 8), 16 + i % 8 * Step, Width, Step - 2);
    }
}
