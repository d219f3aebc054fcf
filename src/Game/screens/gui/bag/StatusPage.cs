/*
 * Writes facts about the hero in a left column and his fighting figures in a right one, all read
 * once while the constructor runs. Below the facts stands a switch for his helm, which alone
 * changes something: it sets or clears a flag in his record and has his sprites applied again.
 */
namespace app.gui;

/// <summary>Who the hero is, in numbers.</summary>
sealed class StatusPage : ScreenPage
{
    const float Width = 291, Step = 29;

    public StatusPage(Place on)
    {
        var hero = GameManager.Instance!.primaryPlayer!;
        var (game, record, figures) = (GameData.current, hero.characterData, HeroFigures.of(hero.characterData));
        // From the last level on there is nothing to reach, and getLevelExp isn't asked.
        string next = record.level >= ParameterMaster.LastLevel ? "---" : $"{record.exp}/{ParameterMaster.getLevelExp(record.level)}";
        string attack = TextTable.getSystem(SystemText.Weapon), skill = TextTable.getSystem(SystemText.Skill);
        (string Name, string Value)[] facts =
        [
            (TextTable.getSystem(SystemText.Name), record.name), (TextTable.getSystem(SystemText.Class), TextTable.getSystem(SystemText.Fighter + record.classId)),
            (TextTable.getSystem(SystemText.PlayTime), game.playTimeText), (TextTable.getSystem(SystemText.Defeated), $"{game.achievements.defeatCount}"),
            (TextTable.getSystem(SystemText.Level), $"{record.level}"), (TextTable.getWord(Word.Experience), next),
            (TextTable.getSystem(SystemText.Life), $"{hero.hp}/{hero.maxHP}"),
        ];
        for (int i = 0; i < facts.Length; i++) Widgets.nameAndValue(on.sheet, facts[i].Name, facts[i].Value, place(0, i));

        // With the signs that they have beside his gear, where there is no room for names.
        (int Figure, string Name)[] powers =
        [
            (4, TextTable.getSystem(SystemText.Defence)), (7, TextTable.getSystem(SystemText.Vitality)),
            (5, TextTable.getSystem(SystemText.Strength)), (6, TextTable.getSystem(SystemText.Magic)),
            (0, attack + " A"), (1, attack + " B"), (2, skill + " A"), (3, skill + " B"),
        ];
        // Each cut drops the last row, so the skill rows must stay at the end, B behind A: with
        // both slots closed, eight rows become six.
        if (!GearSlots.isOpen(EquipSlot.SkillWeaponB)) powers = powers[..^1];
        if (!GearSlots.isOpen(EquipSlot.SkillWeaponA)) powers = powers[..^1];
        for (int i = 0; i < powers.Length; i++)
        {
            // The same number picks the value and the sign, so the two stay together when rows
            // change their order.
            var (figure, name) = powers[i];
            var row = Widgets.nameAndValue(on.sheet, name, GUIPlayerParam.write(figures, figure), place(1, i), GUIPlayerParam.SignWidth);
            GUIPlayerParam.addSign(row, figure);
        }

        var hide = Widgets.toggleRow(on.sheet, TextTable.getSystem(SystemText.HideHelm), place(0, facts.Length), hero.isHideHelm());
        hide.Object.Add<Region>(); // alone in its row: to the left and right lies nothing
        // In here, on is the new state of the switch and hides the constructor's parameter of that
        // name.
        hide.Changed += on =>
        {
            if (on) record.setFlags(CharacterFlag.HideHelm);
            else record.clearFlags(CharacterFlag.HideHelm);
            hero.applySprites();
        };

        // The second column starts at 14 + 291 + 8 = 313. Seven facts fill rows 0 to 6, so the
        // switch in row 7 stands at 16 + 7 * 29 = 219.
        static Rect place(int column, int row) => Grid.topLeft(14 + column * (Width + 8), 16 + row * Step, Width, Step - 2);
    }
}
