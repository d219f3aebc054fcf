public class ResumeTests
{
    readonly World world = new();
    readonly SystemManager system = new SceneObject("system") { IsPersistent = true }.Add(new SystemManager());
    readonly WMData place = new() { Depth = 8 };

    [Fact]
    public void A_run_goes_on_upon_the_very_floor_that_was_left()
    {
        system.Object.Active = true;
        system.dungeon.load(File.OpenRead(Assets.PathOf(LevelDataReader.File)));
        (system.stageData, system.tilemap) = (place, Regions.make(place));

        RandomUtil.reseed(1);
        var run = enter(1);
        var left = new List<(byte[] record, AreaKind[] areas)>();
        for (int floor = 2; floor < 6; floor++)
        {
            var point = new SuspendData { seed = floor * 11 };
            point.setFloor(floor);
            point.setRunSeed(run.runSeed);
            run.Dungeon!.generate(system.tilemap, place, floor, 1, point.seed);
            left.Add((point.toBytes(), areas(run)));
        }

        Assert.Contains(left, floor => floor.areas.Any(kind => kind is AreaKind.Rest or AreaKind.Shop or AreaKind.Potion or AreaKind.Blessing));
        foreach (var (record, areas) in left)
        {
            system.suspendDataRead = SaveRecord.fromBytes<SuspendData>(record);
            Assert.Equal(areas, ResumeTests.areas(enter(system.suspendDataRead.floor)));
        }
    }

    GameManager enter(int floor)
    {
        system.layer = floor;
        world.Load(DungeonScene.build);
        world.Step();
        world.Step();
        return GameManager.Instance!;
    }

    static AreaKind[] areas(GameManager run) => [.. run.Dungeon!.chunkList.Select(area => area.kind)];
}
