namespace app;

/// <summary>What Hanne sells for the village stands there from the moment in which it is bought; until then something else does.</summary>
public sealed class BuildingSite : Component
{
    public required ShopUpgradeKind Kind { get; init; }
    public required SceneObject Before { get; init; }
    public required SceneObject Built { get; init; }

    protected override void OnCreate() => show();

    protected override void OnUpdate()
    {
        if (Before.Active) show();
    }

    void show()
    {
        bool isBought = GameData.current.hasUpgrade(Kind);
        (Before.Active, Built.Active) = (!isBought, isBought);
    }
}
