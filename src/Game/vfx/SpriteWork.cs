namespace app.vfx;

/// <summary>Sprites that are shown one after another, each for so many frames.</summary>
public record SpriteWork(Sprite[] Sprites, float Duration = 4);
