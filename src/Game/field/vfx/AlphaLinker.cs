namespace app.vfx;

/// <summary>Lets lights and shadows fade with their owner, who updates it.</summary>
public sealed class AlphaLinker(GameModel owner, params SpriteRenderer[] renderers)
{
    readonly float[] full = [.. renderers.Select(picture => picture.Alpha)];

    /// <summary>For all that lies on the ground under its owner.</summary>
    public static AlphaLinker ofGround(GameModel owner)
    {
        var pictures = new List<SpriteRenderer>();
        owner.Object.GetAllBelow(pictures);
        return new(owner, [.. pictures.Where(picture => picture.Layer == SortingLayer.Shadow)]);
    }

    public void update()
    {
        for (int i = 0; i < renderers.Length; i++) renderers[i].Alpha = full[i] * owner.alpha;
    }
}
