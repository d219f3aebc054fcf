namespace app;

/// <summary>What an ultimate skill throws on the ground: it gathers while all else grows dim, flares up as it strikes, and glows until the skill ends.</summary>
[Runs(Phase.Effects)]
public sealed class UltimateLight : Component
{
    /// <summary>So many frames the light runs in to his feet.</summary>
    public const float Strikes = 12;

    const float DimFrames = 30, Dim = 0.45f, Gathered = 70, Flared = 170, Rests = 100, RestPower = 0.45f, FadeFrames = 36;
    const float EndFrames = 18; // no longer: one must see that it still works

    /// <summary>By <see cref="PlayerClass"/>.</summary>
    public static readonly Vector3[] colors = [new(0.4f, 0.15f, 0.06f), new(0.34f, 0.28f, 0.12f), new(0.26f, 0.14f, 0.38f), new(0.1f, 0.24f, 0.38f)];

    public required Player player { get; init; }
    public required Lamp lamp { get; init; }

    public static void attach(SceneObject hero)
    {
        var lamp = new SceneObject("ultimateLight", hero).Add(new Lamp { Enabled = false });
        hero.Add(new UltimateLight { player = hero.Get<Player>()!, lamp = lamp });
    }

    /// <summary>What is left of all that is seen of the skill while it ends.</summary>
    float rest => Math.Min(player.ultLeft / EndFrames, 1);

    /// <summary>The share of its light that everything else keeps for the moment.</summary>
    public static float otherLightShare(Player? player) => player is { isUlt: true, ultAge: < DimFrames } ? Dim : 1;

    protected override void OnUpdate()
    {
        show(HeroEffects.Flare);
        show(HeroEffects.Aura);
        lamp.Enabled = player is { isUlt: true, isDead: false };
        if (!lamp.Enabled) return;
        lamp.Alpha = rest;
        float age = player.ultAge, gather = Math.Min(age / Strikes, 1), fade = Math.Clamp((age - Strikes) / FadeFrames, 0, 1);
        lamp.Radius = age < Strikes ? Gathered * gather : float.Lerp(Flared, Rests, fade);
        lamp.Color = colors[player.characterData.classId] * (age < Strikes ? gather : float.Lerp(1.15f, RestPower, fade));
    }

    /// <summary>What stands around him fades and falls with him, but doesn't turn with him: a clock would run backwards.</summary>
    void show(int effects)
    {
        var effect = player.ParticleObject[effects + player.characterData.classId];
        effect.Alpha = player.isState(PlayerStateId.Fall) ? 0 : player.alpha * rest;
        effect.Object.LocalScale = effect.Object.LocalScale with { X = player.isFlip ? -1 : 1 };
    }
}
