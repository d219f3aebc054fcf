namespace app.vfx;

/// <summary>Lays the picture of a piece of scenery on the floor as its shadow.</summary>
public sealed class ShadowCaster : Component
{
    protected override void OnCreate()
    {
        var shadow = new SceneObject("shadow", Object) { LocalEuler = -GameConstants.facingCamera };
        shadow.Add(new SpriteRenderer { Sprite = Object.Get<SpriteRenderer>()?.Sprite, Color = new(0, 0, 0, 0.5f), Layer = SortingLayer.Shadow });
    }
}
