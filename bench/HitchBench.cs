/*
 * Measures how far a sudden event raises the time of a picture above the usual. For each of four
 * events, Measure loads a fresh floor five times, puts the hero at a door, takes the usual time,
 * sets off the event and looks for the slowest picture after it. The events find their floor and
 * hero through the current GameManager, so Arrive must have finished before them.
 */
using app;
using app.debug;
using app.manager;
using Desktop;

/// <summary>
/// The moments of play in which much begins at once, in real pictures: how much longer the slowest picture takes than the usual one. The first time
/// on a fresh floor counts most, since nothing can be repeated for the player.
/// </summary>
public static class HitchBench
{
    const int Floors = 5, Before = 90, After = 60, Drops = 30;

    public static void Run()
    {
        TextTable.initialize();
        TextTable.language = (int)Language.Japanese; // has the most letters
        TextTable.setFonts(TextTable.language);
        Precompiler.Run([.. GameCode.floors, typeof(World).Assembly]); // as the game does beside its title
        var world = new World();
        Watch.EnableSceneChanges();
        using var window = new GameWindow(world, "bench", false);
        window.WarmUp();
        Measure("a room is entered", EnterRoom);
        Measure("a chest is opened", OpenChest);
        Measure($"{Drops} things fall at once", DropThings);
        Measure("the bag is opened", static () => GUIManager.Instance!.openInventory());
        world.Close();

        void Measure(string what, Action begin)
        {
            var hitches = new double[Floors];
            for (int i = 0; i < Floors; i++)
            {
                // Repetition i starts from the same random numbers for every event, so the events
                // are compared under like conditions.
                RandomUtil.shared.Reseed(i);
                Arrive();
                WaitAtDoor();
                var usual = Enumerable.Range(0, Before).Select(_ => Picture()).Order().ToArray();
                // Runs between two pictures, so only the pictures that follow it are timed, not
                // the call itself.
                begin();
                // The slowest of 60 pictures less the middle one of the 90 before: 21 ms against a
                // usual 8 ms is a hitch of 13 ms.
                hitches[i] = Enumerable.Range(0, After).Max(_ => Picture()) - usual[Before / 2];
            }
            // The first repetition stands alone because later ones find code and pictures ready;
            // of those the best is shown, which is the least disturbed by the machine.
            Console.WriteLine($"moments: when {what}, the slowest picture takes {hitches[0]:0.0} ms longer than usual the first time, "
                + $"and {hitches[1..].Min():0.0} ms later");
        }

        void Arrive()
        {
            // Loading takes several pictures, during which the old GameManager may still be there
            // or none at all. Remembering the old one lets the loop below wait for a new one.
            var (system, last) = (SystemManager.current, GameManager.Instance);
            system.layer = 1;
            system.loadDungeon(ResourceLoader.worldmapDictionary[PlaceId.Grassland], false);
            while (GameManager.Instance == last || GameManager.Instance == null) Picture();
            for (int frame = 0; frame < 3; frame++) Picture();
        }

        double Picture() => Watch.Picture(world, window);
    }

    static GameManager game => GameManager.Instance!;
    static Player hero => game.primaryPlayer!;

    static void WaitAtDoor()
    {
        var (room, side) = FindRoom();
        hero.warp(room.doorway(side));
        game.gameCamera!.reset(hero);
    }

    /// <summary>
    /// Takes the first enemy area and the first open side, so WaitAtDoor and EnterRoom agree on
    /// both as long as the floor is the same. First throws if there is none.
    /// </summary>
    static (DungeonArea room, int side) FindRoom()
    {
        var room = game.Dungeon!.chunkList.First(static area => area.kind == AreaKind.Enemy);
        // Bit number side of the mask stands for that side: with only bit 2 set, 1 << 2 matches
        // and the side is 2.
        return (room, Enumerable.Range(0, AreaCell.Sides).First(side => room.linkMask.HasFlag((AreaDirection)(1 << side))));
    }

    static void EnterRoom()
    {
        const float pace = 40;
        var (room, side) = FindRoom();
        var (x, y) = AreaCell.step(side);
        // The step of a side points out of the room, so going against it brings him 40 inward from
        // the doorway.
        hero.warp(hero.position - new Vector3(x, y, 0) * pace);
    }

    static void OpenChest()
    {
        var chest = game.World.Spawn(Chests.chest, hero.position, new(GameConstants.viewTiltDegrees, 0, 0), game.temp).Get<TreasureBox>()!;
        (chest.rarity, chest.level) = (ItemRarity.Legendary, 10);
        game.World.Step();
        chest.onInteract();
    }

    static void DropThings()
    {
        for (int i = 0; i < Drops; i++)
            if (i % 3 == 0) game.requestGem(hero.position, 1);
            else new TreasureMaterialContent((MaterialId)(i % (int)MaterialId.MaterialNum)).spawn(hero.position, false);
    }
}
