namespace app;

/// <summary>What a <see cref="WorldPortal"/> is to the player.</summary>
public enum PortalType
{
    None, Warp, Potion, Summon, BonFire, Worldmap,

    /// <summary>Comes when all enemies are dead.</summary>
    Hidden,

    Tutorial, Mine, ForceStageClear, Slime, Blessing,
}
