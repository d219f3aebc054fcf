namespace app.gui;

/// <summary>The pictures that lists share, loaded once. Each list is in the order of the number or enumeration that chooses from it.</summary>
public sealed class GUIResource
{
    public static GUIResource shared => field ??= new();

    /// <summary>Backgrounds of item cells and badges, by <see cref="ItemRarity"/>.</summary>
    public Sprite[] itemBG { get; } = load(InterfaceSprites.slots);
    public Sprite[] rarity { get; } = load(InterfaceSprites.rarities);

    /// <summary>Behind an empty cell.</summary>
    public Sprite itemBGDefault { get; } = Assets.Get(InterfaceSprites.emptySlot);

    public Sprite[] foods { get; } = load(ThingSprites.foods);
    public Sprite[] materials { get; } = load(ThingSprites.materials);

    /// <summary>For rows of figures: attack, defence, muscle, intelligence, vitality, any effect.</summary>
    public Sprite[] playerIcons { get; } = load(IconSprites.stats);

    static Sprite[] load(SpriteId[] sprites) => [.. sprites.Select(Assets.Get)];
}
