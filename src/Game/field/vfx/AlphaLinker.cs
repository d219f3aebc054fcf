namespace app.vfx;

/// <summary>Lets a light fade with its owner, who updates it.</summary>
public sealed class AlphaLinker(SpriteRenderer renderer, GameModel owner)
{
    readonly float full = renderer.Alpha;

    public void update() => renderer.Alpha = full * owner.alpha;
}
