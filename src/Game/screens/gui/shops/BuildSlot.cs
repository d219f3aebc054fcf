namespace app.gui;

/// <summary>A place for an effect of a ring or charm: the one that it has, all that could be added, or nothing for what isn't open yet.</summary>
public sealed record BuildSlot(bool isUpgrade, BuildSkill[] skills)
{
    public bool isLocked => skills.Length == 0;
    public BuildSkill firstSkill => skills[0];
}
