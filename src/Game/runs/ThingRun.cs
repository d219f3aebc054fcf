/*
 * Names the objects, chests, gear, materials, food and other drops that a run can put at a place.
 * register hands each name to FightRun with a callback that takes the place, and the helpers drop
 * and spawn do the common work. The game and its level are looked up when a callback runs, so
 * names can be registered before there is a game, but placing needs one.
 */
namespace app.debug;

/// <summary>What stands about and what falls to the ground, for <c>place</c>.</summary>
public static class ThingRun
{
    static GameManager game => GameManager.Instance!;

    public static void register()
    {
        offer("Barrel", Hazards.barrel);
        offer("LitBarrel", static () =>
        {
            var barrel = Hazards.barrel();
            // Marked inside the template, so the plain Barrel above stays as it is.
            barrel.Get<Gimmick>()!.detonation = true;
            return barrel;
        });
        offer("Launcher", Hazards.launcher);
        offer("Vent", Hazards.vent);
        offer("Turret", Hazards.turret);
        offer("Box", FieldThings.prefabs.Woodbox!);
        foreach (var type in new[] { PortalType.Warp, PortalType.Potion, PortalType.BonFire, PortalType.Blessing }) offer($"{type}", Portals.of(type));
        // Cuts the values by position, which fits as long as the rarities count up from 0 without
        // a gap to Max.
        foreach (var rarity in Enum.GetValues<ItemRarity>()[..(int)ItemRarity.Max])
        {
            FightRun.offer($"{rarity}Chest", place => spawn(Chests.chest, place).Get<TreasureBox>()!.rarity = rarity);
            FightRun.offer($"{rarity}", place => drop(place, rarity, GearRecordKind.Equipment));
        }
        for (var material = MaterialId.Base; material < MaterialId.End; material++)
        {
            // Made inside the loop on purpose: a callback that used the loop variable itself would
            // see End, its value after the last turn.
            var found = new TreasureMaterialContent(material);
            FightRun.offer($"material:{material}", place => found.spawn(place, false));
        }
        for (var food = FoodKind.HPSeedS; food < FoodKind.MaxFood; food++)
        {
            var meal = new TreasureFoodContent(food);
            FightRun.offer($"food:{food}", place => meal.spawn(place, false));
        }
        FightRun.offer("Ring", place => drop(place, ItemRarity.Rare, GearRecordKind.Ring)); // or, nine times in ten, other gear
        FightRun.offer("Gems", place => game.requestGem(place, 2000));
        FightRun.offer("Orb", place => game.requestOrb(place));
        FightRun.offer("Companion", place => game.addNPC(Companion.make(), place, game.stageLevel));
        FightRun.offer("Heart", place => game.requestCommonDrop(place)?.setInstantItem(InstantItemKind.HealHP));
    }

    /// <summary>
    /// Draws its seed from the shared chance, so each drop also moves on the numbers that others
    /// draw from it.
    /// </summary>
    static void drop(Vector3 place, ItemRarity rarity, GearRecordKind kind) =>
        new TreasureEquipmentContent(ParameterMaster.makeGearRecord(game.stageLevel, rarity, RandomUtil.shared.Next(), kind), false).spawn(place, false);

    static void offer(string name, Template thing) => FightRun.offer(name, place => spawn(thing, place));

    static SceneObject spawn(Template thing, Vector3 place) => game.World.Spawn(thing, place, GameConstants.facingCamera, game.temp);
}
