public class ChestTests
{
    readonly PlayScene scene = new();

    public ChestTests()
    {
        GameData.current = new GameData();
        (SystemManager.current.stageData, SystemManager.current.layer) = (null, 0);
        scene.add(new EnemyManager());
        scene.add(new InteractableManager());
        scene.addHero(-500, 0);
    }

    TreasureBox chest(Template kind, ItemRarity rarity = ItemRarity.Common, bool isCursed = false)
    {
        var chest = scene.world.Spawn(kind).Get<TreasureBox>()!;
        (chest.rarity, chest.level, chest.treasureSeed) = (rarity, 12, 5);
        if (isCursed) chest.setCursed(() => { });
        scene.steps();
        return chest;
    }

    List<ItemData> findItems()
    {
        var found = new List<ItemData>();
        for (var node = scene.game.PooledObjects.getPool(PoolKind.DropItem).firstActive; node != null; node = node.next)
            if (((CommonDropItem)node.Object).item is { } item) found.Add(item);
        return found;
    }

    [Fact]
    public void It_opens_gives_one_thing_after_the_other_and_goes()
    {
        var box = chest(Chests.chest, ItemRarity.Uncommon);
        var (drops, gems) = (scene.game.PooledObjects.getPool(PoolKind.DropItem), scene.game.PooledObjects.getPool(PoolKind.Gem));
        var sign = (Icon)scene.game.PooledObjects.getPool(PoolKind.Icon).firstActive!.Object;
        box.onInteract();
        var seen = new List<(int frame, string what)>();
        for (int frame = 1; frame < 100; frame++)
        {
            scene.steps();
            note("lid", box.Exists() && box.Object.Get<SpriteRenderer>()!.Sprite == Assets.Get(ThingSprites.openChests[1]));
            note("no sign", sign.Renderer.Alpha == 0);
            note("item", drops.count > 0);
            note("gems", gems.count > 0);
            note("gone", !box.Exists());

            void note(string what, bool isTrue) { if (isTrue && !seen.Exists(one => one.what == what)) seen.Add((frame, what)); }
        }
        Assert.Equal([(10, "lid"), (11, "no sign"), (12, "item"), (14, "gems"), (74, "gone")], seen);
    }

    [Fact]
    public void What_jumps_out_is_drawn_over_it()
    {
        var box = chest(Chests.chest);
        scene.game.primaryPlayer!.position = new(0, -30, 0);
        box.onInteract();
        scene.steps(20);
        var gear = (DropItem)scene.game.PooledObjects.getPool(PoolKind.DropItem).firstActive!.Object;
        Assert.True(box.Object.Get<SpriteRenderer>()!.Order < gear.Renderer.Order);
        scene.game.primaryPlayer!.position = new(0, 20, 0); // he would stand on it
        scene.steps(1);
        Assert.Equal(0, box.Object.Get<SpriteRenderer>()!.Order);
    }

    [Fact]
    public void A_small_one_is_still_small_when_it_has_opened()
    {
        var box = chest(Chests.small);
        var size = box.Object.LocalScale;
        box.onInteract();
        scene.steps(40);
        Assert.Equal(size, box.Object.LocalScale);
    }

    [Theory]
    [InlineData(ItemRarity.Rare, false, true)]
    [InlineData(ItemRarity.Legendary, true, false)]
    [InlineData(ItemRarity.Common, false, false)]
    public void Only_what_is_rare_and_was_not_fought_for_is_sealed(ItemRarity rarity, bool isCursed, bool isSealed)
    {
        var box = chest(Chests.chest, rarity, isCursed);
        if (isCursed)
        {
            box.onInteract();
            Assert.Equal(InteractLockType.Locked, box.lockType);
            box.unlock();
        }
        box.onInteract();
        scene.steps(20);
        var item = Assert.Single(findItems());
        Assert.Equal((rarity, isSealed), (item.rarity, item.hasFlag(ItemFlag.Sealed)));
        Assert.Equal(ParameterMaster.makeGear(12, rarity, 5, (int)BiomeId.Forest).getDisplayName().Length > 0, item.getDisplayName().Length > 0);
    }

    [Fact]
    public void A_hidden_one_comes_when_the_fight_is_won_and_is_legendary_at_the_first_victory()
    {
        var enemy = scene.place(new Fighter(), 300, 0);
        enemy.initializeHP(1);
        EnemyManager.Instance!.register(enemy);
        var box = chest(Chests.hidden);
        scene.steps(100);
        Assert.Equal((false, ItemRarity.Legendary), (box.isActive, box.rarity));
        enemy.forceDie();
        scene.steps(64);
        Assert.True(box.isActive);
        box.onInteract();
        scene.steps(13);
        Assert.False(Assert.Single(findItems()).hasFlag(ItemFlag.Sealed));
    }
    [Theory, InlineData(GearRecordKind.Equipment, 0, 0), InlineData(GearRecordKind.Ring, 15, 45)]
    public void One_find_in_ten_is_a_ring_where_rings_are_allowed(GearRecordKind kind, int fewest, int most)
    {
        RandomUtil.reseed(3);
        for (int seed = 0; seed < 300; seed++) new TreasureEquipmentContent(ParameterMaster.makeGearRecord(12, ItemRarity.Rare, seed, kind), false).spawn(default, false);
        var items = findItems();
        Assert.Equal(300, items.Count);
        Assert.InRange(items.Count(static item => item.slot == ItemSlot.AccessoryA), fewest, most);
    }
}
