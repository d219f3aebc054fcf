namespace app;

/// <summary>Gems, by what they are worth together.</summary>
public sealed record TreasureValueContent(int amount) : TreasureContent
{
    public override void spawn(Vector3 position, bool direct) => GameManager.Instance?.requestGem(position, amount, direct);
}
