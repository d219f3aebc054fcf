/*
 * Keeps a small sprite in the field at a fixed height over a model, after make() has built it and
 * setup() has given it model and picture. Once the model is gone from its reference, the sign
 * returns itself through dispose(), or is destroyed if that returns false.
 */
namespace app.gui;

/// <summary>A small sign over a figure: it holds a key, or somebody guards it.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class GUIMiniIcon : PooledObject
{
    const float Height = 64;

    PoolRef<GameModel> target;

    public required SpriteRenderer Sprite { get; init; }

    /// <summary>By <see cref="MiniIconKind"/>.</summary>
    public required Sprite[] Sprites { get; init; }

    public static SceneObject make()
    {
        var made = new SceneObject("miniIcon") { LocalEuler = GameConstants.facingCamera };
        var picture = made.Add(new SpriteRenderer { Layer = SortingLayer.UI });
        made.Add(new GUIMiniIcon { Sprite = picture, Sprites = [.. InterfaceSprites.miniIcons.Select(Assets.Get)] });
        return made;
    }

    /// <summary>
    /// The kind is used as an index, so Sprites must keep the order of the enum's values.
    /// </summary>
    public void setup(GameModel model, MiniIconKind kind) => (target, Sprite.Sprite) = (model, Sprites[(int)kind]);

    protected override void OnLateUpdate()
    {
        if (target.value is { } model) Object.Position = model.position + GameConstants.upright * Height;
        else if (!dispose()) Object.Destroy();
    }
}
