/// <summary>
/// Lets the ogre spawned from Ogres.master fight a hero and checks which acts he reaches, which way
/// he faces, how he ends and which music plays. The first two tests build a bare PlayScene with an
/// EnemyManager, add the hero and then spawn the ogre; the last enters the whole EchoLarder through
/// a HeroScene. States are partly left to the ogre and partly forced with setState, and take effect
/// through scene.steps.
/// </summary>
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
        // Gathers the state found after each of 3000 frames with nothing forced, so the ogre has
        // to come to the seven acts below by himself. The hero's huge hp lets him last that long.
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
        // With one hp left the next blow kills while shots of the slam are still out. Five frames
        // later they must be gone, and none may appear in the 260 frames that follow.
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
    public void He_turns_to_his_prey_before_he_slams()
    {
        var scene = new PlayScene();
        scene.add(new EnemyManager());
        var hero = scene.addHero(-200, 0);
        var glutton = scene.world.Spawn(Ogres.master).Get<EnemyOgre>()!;
        for (int i = 0; i < 400 && !glutton.isState(OgreState.Wait); i++) scene.steps();
        hero.warp(glutton.position + new Vector3(200, 0, 0));
        scene.steps(2);
        Assert.False(glutton.isFlip);
        glutton.setState(OgreState.AttackC);
        scene.steps(2);
        Assert.Equal((false, Direction2.Right), (glutton.isFlip, glutton.getDirection2()));
        hero.warp(glutton.position - new Vector3(200, 0, 0));
        glutton.gotoWait();
        glutton.setState(OgreState.AttackC, true); // once more
        scene.steps(2);
        Assert.Equal((true, Direction2.Left), (glutton.isFlip, glutton.getDirection2()));
        // The hero is on the right again, but a stagger doesn't turn the ogre: isFlip stays true
        // from the slam to the left.
        hero.warp(glutton.position + new Vector3(200, 0, 0));
        glutton.setState(OgreState.Damage); // he staggers as he stands
        scene.steps(2);
        Assert.True(glutton.isFlip);
    }

    [Fact]
    public void His_fight_has_boss_music_from_the_start()
    {
        using var scene = new HeroScene();
        scene.enter(EchoLarder.build);
        Assert.Contains(BgmManager.Instance!.BGMs, source => source.Piece == Music.boss);
    }
}
