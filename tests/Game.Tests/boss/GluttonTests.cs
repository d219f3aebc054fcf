public class GluttonTests
{
    [Fact]
    public void The_master_of_the_cave_comes_strikes_and_leaves_nothing_that_hurts()
    {
        var scene = new PlayScene();
        scene.add(new EnemyManager());
        var hero = scene.addHero(300, 0, new() { Shapes = [new(default, default, 90, true)] });
        hero.initializeHP(int.MaxValue);
        var glutton = scene.world.Spawn(Ogres.master).Get<EnemyOgre>()!;
        var seen = new HashSet<int>();
        for (int i = 0; i < 3000; i++)
        {
            scene.steps();
            seen.Add(glutton.getCurrentStateID());
        }
        OgreState[] acts = [OgreState.Wait, OgreState.Run, OgreState.Dash, OgreState.AttackStart, OgreState.AttackA_01, OgreState.AttackC, OgreState.Rouse];
        Assert.All(acts, act => Assert.Contains(ConvertUtil.toInt(act), seen));

        glutton.setState(OgreState.AttackC, true);
        scene.steps(80);
        Assert.NotEmpty(scene.game.shots);
        glutton.setHP(1);
        hero.warp(glutton.position);
        hero.strike();
        scene.steps(5);
        Assert.True(glutton.isDead);
        for (int i = 0; i < 260; i++)
        {
            Assert.Empty(scene.game.shots);
            scene.steps();
        }
        Assert.True(!glutton.Exists() && EnemyManager.Instance!.isAllEnemyDead());
    }

    [Fact]
    public void His_fight_has_boss_music_from_the_start()
    {
        using var scene = new HeroScene();
        scene.enter(EchoLarder.build);
        Assert.Contains(BgmManager.Instance!.BGMs, source => source.Piece == Music.boss);
    }
}
