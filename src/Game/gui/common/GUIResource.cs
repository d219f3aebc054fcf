namespace app.gui;

/// <summary>The pictures that many screens share, loaded once. Each list is in the order of the number or enumeration that chooses from it.</summary>
public sealed class GUIResource
{
    /// <summary>Chests, closed and open, the backgrounds of item cells and the badges, by <see cref="ItemRarity"/>.</summary>
    public Sprite[] tbox { get; } = load(ThingSprites.chests);
    public Sprite[] tboxopen { get; } = load(ThingSprites.openChests);
    public Sprite[] itemBG { get; } = load(InterfaceSprites.slots);
    public Sprite[] rarity { get; } = load(InterfaceSprites.rarities);

    /// <summary>Behind an empty cell.</summary>
    public Sprite itemBGDefault { get; } = Assets.Get(InterfaceSprites.emptySlot);

    /// <summary>
    /// On the buttons of the pad: a locked skill, no weapon A, no weapon B, no skill A, no skill B, the ultimate skill, something to use; then the
    /// orb that is picked up, and the corners around a cell.
    /// </summary>
    public Sprite[] etc { get; } = load([.. InterfaceSprites.padSigns, ThingSprites.orb, InterfaceSprites.cursor]);

    public Sprite[] portal { get; } = load(ThingSprites.portals);
    public Sprite[] foods { get; } = load(ThingSprites.foods);
    public Sprite[] materials { get; } = load(ThingSprites.materials);

    /// <summary>For rows of figures: attack, defence, muscle, intelligence, vitality, any effect.</summary>
    public Sprite[] playerIcons { get; } = load(IconSprites.stats);

    public Sprite[] job { get; } = load(IconSprites.classes);

    static Sprite[] load(SpriteId[] sprites) => [.. sprites.Select(Assets.Get)];
}
