namespace app;

/// <summary>Marks where another player's run has ended. Whoever walks into it is healed a little.</summary>
public sealed class Soul : SetModel
{
    const float PickUpSQ = 48 * 48, Healing = 5, FlameHeight = 46;

    static readonly Vector3 glow = new(0.08f, 0.16f, 0.24f);

    /// <summary>To be set before its first frame.</summary>
    public required DeathRecord dying { get; init; }

    /// <summary>A small flame that no blade harms.</summary>
    public static SceneObject make(DeathRecord dying)
    {
        var flame = StandingThings.moving("Soul", EffectSprites.blueFlame, 24);
        flame.Add(new Lamp { Radius = 90, Color = glow, Flickers = true });
        flame.Add(new Soul { Body = new(), dying = dying });
        return flame;
    }

    protected override void OnStart()
    {
        base.OnStart();
        GameView.Instance?.requestCommonTest(Object, TextTable.getSystem(SystemText.SoulOf).Replace("[x]", dying.name), FlameHeight);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!this.Exists() || GameManager.Instance is not { primaryPlayer: { isDead: false } hero } game) return;
        if (VectorMath.distanceSQ(position, hero.position) > PickUpSQ) return;
        SEManager.Instance?.RequestSE(SE.heal);
        foreach (var player in game.players) if (player.Exists()) player.healHP(Healing);
        Object.Destroy();
    }
}
