namespace app;

/// <summary>The codes in drawn rooms. The numbers stand in "DungeonTile.dat".</summary>
public enum EditTileKind : byte
{
    Ground, Wall, Enemy, TBox, Potal, Lighting, Stairways, Elite, Spike, Slip, Shop, NPC, Fall, Item, TrapR, TrapU, TrapL, TrapD, Explosion,
    Breakable, EnemyLongRange, EnemyFlyer, EnemyFlyerLongRange, Pavement, Block, Poison,
}
