/// <summary>The way of a run, without pictures.</summary>
public class SceneChangeTests
{
    readonly World world = new();
    readonly SystemManager system;

    public SceneChangeTests()
    {
        GameData.current = new GameData();
        system = new SceneObject("System") { IsPersistent = true, Active = true }.Add(new SystemManager());
    }

    [Fact]
    public void A_run_goes_from_floor_to_floor_with_the_same_hero()
    {
        system.loadDungeon(ResourceLoader.getWorldmapData(0), true);
        system.loadWorldmap(); // too late
        steps(10);
        var game = GameManager.Instance!;
        Assert.Equal((0, "DungeonTest", false), (system.layer, system.nextScene, system.isAwaitAreaChange));
        game.primaryPlayer!.setHP(7);
        var (left, seed) = (game.primaryPlayer, game.dungeonSeed);

        game.nextFloor();
        steps(40);
        Assert.Equal((1, 7), (system.layer, game.primaryPlayer!.hp));
        Assert.False(left.Exists());
        Assert.NotEqual(seed, game.dungeonSeed);
        Assert.True(Vector3.Distance(game.Dungeon!.startPosition, game.primaryPlayer.position) < 1);
    }

    void steps(int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }
}
