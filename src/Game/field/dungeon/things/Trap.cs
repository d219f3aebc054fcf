namespace app;

/// <summary>The base of everything in the ground that hurts. Its own side is spared even by attacks that spare nobody.</summary>
public abstract class Trap : GameModel
{
    /// <summary>Where balls leave it: as high as the barrel, and on the floor clear of the wall above.</summary>
    protected static readonly Vector3 muzzle = new(0, 16, -16);

    public Direction8 StartDirection { get; set; }

    /// <summary>The pictures from the right, from behind, from the left and from the front.</summary>
    public Sprite[] Sprites { get; init; } = [];

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        if (cachedSprite != null && (int)StartDirection % 2 == 0) cachedSprite.Sprite = Sprites[(int)StartDirection / 2];
    }

    /// <summary>The hero is in its room, or in one beside it. A doorway belongs to none, but whoever waits there for his chance sees it.</summary>
    protected bool isPlayerNeighbor() => GameManager.Instance is { stage: { } stage, primaryPlayer: { } hero }
        && (stage.isNeighbor(hero.position, position) || !SetModel.isOutOfCamera(hero.position, position));
}
