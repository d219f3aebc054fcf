namespace app.vfx;

/// <summary>Gives its object another picture from the first frame on, so that one template serves many.</summary>
public sealed class MaterialTextureChanger : Component
{
    public required Sprite MainTex { get; init; }

    protected override void OnStart()
    {
        if (Object.Get<SpriteRenderer>() is { } picture) picture.Sprite = MainTex;
    }
}
