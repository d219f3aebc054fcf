namespace app.gui;

/// <summary>A cell with the hero's own face, but for one thing. Corners mark the one that he has.</summary>
sealed class FaceChoice(ButtonControl button, GUIPlayerDisp face, Image mark, byte value, Func<CharacterData, byte> read, Action<CharacterData, byte> write)
{
    public ButtonControl button { get; } = button;

    public void choose(CharacterData hero) => write(hero, value);

    /// <summary>Shows a figure as it would be with this choice.</summary>
    public void tryOn(GUIPlayerDisp figure, CharacterData hero)
    {
        byte before = read(hero);
        write(hero, value);
        dressBare(figure, hero);
        write(hero, before);
    }

    public void refresh(CharacterData hero)
    {
        tryOn(face, hero);
        mark.Enabled = read(hero) == value;
    }

    /// <summary>Without what would hide him.</summary>
    public static void dressBare(GUIPlayerDisp figure, CharacterData hero)
    {
        var (flags, weapon) = (hero.flags, hero.getEquipment(EquipSlot.WeaponA));
        hero.setFlags(CharacterFlag.HideHelm);
        hero.setEquipment(EquipSlot.WeaponA, null);
        figure.dress(hero);
        hero.setEquipment(EquipSlot.WeaponA, weapon);
        hero.flags = flags;
    }
}
