/// <summary>
/// Plays a duel frame by frame and checks the hero's movement, his wounds and his saved level. The
/// constructor loads the scene and steps twice before it reads primaryPlayer. walk queues the stick
/// and steps equally many frames, so movement can be measured as soon as it returns.
/// </summary>
public class DuelTests
{
    readonly World world = new();
    readonly Player hero;

    public DuelTests()
    {
        world.Load(DuelScene.build);
        steps(2);
        hero = GameManager.Instance!.primaryPlayer!;
    }

    void steps(int count) { for (int i = 0; i < count; i++) world.Step(); }

    void walk(float x, float y, int frames)
    {
        world.Devices.PlayMove(new(x, y), frames);
        steps(frames);
    }

    [Fact]
    public void He_runs_with_the_stick_slides_along_walls_and_is_held_back_by_the_pit()
    {
        foreach (var enemy in EnemyManager.Instance!.enemyWorks) enemy.Object.Active = false;
        var start = hero.position;
        walk(1, 0, 20);
        Assert.True(hero.isState(PlayerStateId.Run));
        Assert.InRange(hero.position.X - start.X, 38, 44);
        steps(2);
        Assert.True(hero.isState(PlayerStateId.Wait));

        walk(0.7f, 0.7f, 200);
        float wall = hero.position.Y;
        // Only x is reversed while y still presses on the wall, so an unchanged Y shows him
        // sliding along it.
        walk(-0.7f, 0.7f, 60);
        Assert.Equal(wall, hero.position.Y, 0.5);

        hero.warp(GalleryRoom.at(8, 9));
        walk(0, -1, 100);
        Assert.InRange(hero.position.Y, GalleryRoom.at(8, 10).Y, GalleryRoom.at(8, 9).Y);
    }

    [Fact]
    public void A_slime_hurts_him_and_he_is_safe_for_a_while_and_dies_in_the_end()
    {
        int life = hero.hp;
        // Stops at the first frame that changes his life, so the 50 steps below start right after
        // the wound.
        for (int i = 0; i < 600 && hero.hp == life; i++) steps(1);
        int left = hero.hp;
        Assert.InRange(left, 1, life - 1);
        steps(50);
        Assert.Equal(left, hero.hp);

        hero.setHP(1);
        for (int i = 0; i < 600 && !hero.isDeadEnd; i++) steps(1);
        Assert.True(hero.isDeadEnd && hero.isState(PlayerStateId.DieEnd));
        hero.gotoWait();
        Assert.True(hero.isState(PlayerStateId.DieEnd));
    }

    [Fact]
    public void He_is_as_strong_as_he_was_saved()
    {
        // The level must be set before Load; the last line resets the shared GameData.
        GameData.current = new();
        GameData.current.inventory.hero.level = 9;
        world.Load(DuelScene.build);
        steps(2);
        Assert.Equal(ParameterMaster.getHPForLevel(9), GameManager.Instance!.primaryPlayer!.maxHP);
        GameData.current = new();
    }
}
