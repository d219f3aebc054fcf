namespace app;

/// <summary>What the map of the floor shows, by its marks.</summary>
public enum MapMarkerKind { None, Portal, PortalSummon, TreasureBox, TreasureBoxSealed, Rest, Potion, Shop, NPC, PL, Item }
