using app.gui;

/// <summary>One letter a thing: it is worn in the slot before the colon, or lies in the bag behind the bar. Clicks name a thing, or a slot by its number.</summary>
public class GearSelectionTests
{
    static readonly (char Name, ItemSlot Slot)[] kinds =
        [('s', ItemSlot.Weapon), ('t', ItemSlot.Weapon), ('h', ItemSlot.Helm), ('i', ItemSlot.Helm), ('a', ItemSlot.Armor), ('r', ItemSlot.AccessoryA)];

    readonly Dictionary<char, ItemData> things = kinds.ToDictionary(kind => kind.Name, kind => new ItemData { slot = kind.Slot });
    readonly GameData game = GameData.current = new();
    readonly Hero hero = new PlayScene().addHero(0, 0);

    [Theory]
    [InlineData("", "s", "s1", "1:s |")]
    [InlineData("1:t", "sa", "s1", "1:s | at")] // what was worn is the last in the bag
    [InlineData("", "h", "hh", "5:h |")]
    [InlineData("5:i", "h", "hh", "5:h | i")]
    [InlineData("", "s", "ss", " | s")] // a weapon has several slots: two clicks only let it go
    [InlineData("", "s", "ss1", " | s")]
    [InlineData("4:a", "h", "h44", " | ha")] // what doesn't fit is let go for what is worn
    [InlineData("", "sh", "sh5", "5:h | s")]
    [InlineData("0:s", "", "0", "0:s |")]
    [InlineData("0:s", "", "01", "0:s |")]
    [InlineData("", "s", "s2", " | s")] // the slots of skills aren't open yet
    public void Clicks_dress_the_hero(string worn, string bag, string clicks, string expected) => Assert.Equal(expected, play(worn, bag, clicks));

    [Fact]
    public void A_full_bag_takes_nothing_more_but_swaps()
    {
        string full = new('r', game.bagCapacity - 1);
        Assert.Equal($"0:s | t{full}", play("0:s", "t" + full, "00"));
        Assert.Equal($"0:t | {full}s", play("0:s", "t" + full, "t0"));
    }

    [Fact]
    public void Sealed_things_are_only_looked_at_and_locked_ones_are_kept()
    {
        things['s'].setFlag(ItemFlag.Sealed);
        things['h'].setLocked(true);
        Assert.Equal(" | sht", play("", "sht", "s0"));
        var selection = new GearSelection(hero, game.inventory);
        Assert.Equal((false, true), (selection.discardSelected(things['h']), selection.discardSelected(things['t'])));
        Assert.Equal([things['s'], things['h']], game.inventory.bag);
    }

    string play(string worn, string bag, string clicks)
    {
        var record = new CharacterData();
        hero.setCharacterData(record);
        if (worn != "") record.setEquipment((EquipSlot)(worn[0] - '0'), things[worn[2]]);
        game.inventory.bag.Clear();
        game.inventory.bag.AddRange(bag.Select(name => things[name]));

        var selection = new GearSelection(hero, game.inventory);
        foreach (char click in clicks)
            if (char.IsDigit(click)) selection.equipSlotClicked((EquipSlot)(click - '0'));
            else selection.onItemClicked(things[click]);

        var slots = Enumerable.Range(0, 9).Where(slot => record.getEquipment((EquipSlot)slot) != null);
        return $"{string.Join(" ", slots.Select(slot => $"{slot}:{name(record.getEquipment((EquipSlot)slot)!)}"))} | {string.Concat(game.inventory.bag.Select(name))}".TrimEnd();
    }

    char name(ItemData item) => things.First(thing => thing.Value == item).Key;
}
