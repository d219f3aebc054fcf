namespace app.gui;

/// <summary>Room for one effect: the one that is there, all that it could get, or none as long as the slot before it is free.</summary>
public sealed record BuildSlot(BuildSkill[] skills)
{
    public bool isUpgrade => skills is [{ level: > 0 }];
    public bool isLocked => skills.Length == 0;
    public bool enablebuild => skills.Any(static skill => skill.enablebuild);
}
