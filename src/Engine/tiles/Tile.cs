namespace Engine;

/// <summary>What a cell is made of where somebody asks for its outline; nothing is simulated with it.</summary>
public enum TileCollider { None, Sprite, Cell }

/// <summary>One kind of cell, shared by all that are of it. The game derives its own, which know more.</summary>
public class Tile
{
    /// <summary>Lies with its pivot on the middle of the cell; null shows nothing, as where the floor is baked.</summary>
    public Sprite? Sprite { get; init; }
    public Vector4 Color { get; init; } = Vector4.One;
    public TileCollider Collider { get; init; }

    /// <summary>Asked once for every cell that is set; null for a still picture.</summary>
    public virtual TileAnimation? GetAnimation() => null;
}

/// <summary>Sprites in turn, so many a second, as if begun at a time of the world.</summary>
public readonly record struct TileAnimation(Sprite[] Frames, float Speed, float StartTime);
