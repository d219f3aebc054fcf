namespace app.vfx;

/// <summary>Lets lights and shadows fade with their owner, who updates it.</summary>
public sealed class AlphaLinker(GameModel owner, params SpriteRenderer[] renderers)
{
    readonly float[] full = [.. renderers.Select(picture => picture.Alpha)];

    readonly List<Lamp> lamps = [];

    /// <summary>For the light that its owner gives, and all that lies on the ground under it.</summary>
    public static AlphaLinker ofGround(GameModel owner)
    {
        var pictures = new List<SpriteRenderer>();
        owner.Object.GetAllBelow(pictures);
        var ground = new AlphaLinker(owner, [.. pictures.Where(picture => picture.Layer == SortingLayer.Shadow)]);
        owner.Object.GetAllBelow(ground.lamps);
        return ground;
    }

    public void update()
    {
        for (int i = 0; i < renderers.Length; i++) renderers[i].Alpha = full[i] * owner.alpha;
        foreach (var lamp in lamps) lamp.Alpha = owner.alpha;
    }
}
