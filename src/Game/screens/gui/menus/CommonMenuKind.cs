/*
 * Picks a row of GUICommonMenu's places by value, so order matters.
 */
namespace app.gui;

/// <summary>Where one rests.</summary>
public enum CommonMenuKind
{
    Full, Mini, Sanctuary, VillageCenter, VillageGate, Bed, BedSanctuary, Bonfire,
}
