/*
 * Asks the game for one orb and hands direct on; without a game nothing falls.
 */
namespace app;

/// <summary>One orb.</summary>
public sealed record TreasureSimpleContent : TreasureContent
{
    public override void spawn(Vector3 position, bool direct) => GameManager.Instance?.requestOrb(position, direct);
}
