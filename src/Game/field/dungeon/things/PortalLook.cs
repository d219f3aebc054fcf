namespace app;

/// <summary>How a kind of portal shows itself, by the numbers of its animation and of what rises from it; none if negative.</summary>
readonly record struct PortalLook(int Animation, int Particles, MapMarkerKind Marker)
{
    static readonly PortalLook way = new(0, 0, MapMarkerKind.Portal), nothing = new(-1, -1, MapMarkerKind.None);

    public static PortalLook of(PortalType type) => type switch
    {
        PortalType.Warp or PortalType.Worldmap or PortalType.Mine or PortalType.ForceStageClear or PortalType.Slime => way,
        PortalType.Hidden => nothing with { Marker = MapMarkerKind.Portal },
        PortalType.Potion => new(1, 1, MapMarkerKind.Potion),
        PortalType.Summon => new(2, -1, MapMarkerKind.PortalSummon),
        PortalType.BonFire => new(3, 2, MapMarkerKind.Rest),
        PortalType.Blessing => new(4, 3, MapMarkerKind.Rest),
        _ => nothing,
    };
}
