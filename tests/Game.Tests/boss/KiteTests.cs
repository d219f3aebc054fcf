/// <summary>
/// Checks the EnemyWindBoss, a kite that dives, darts, beats with its tail and blows letters and
/// wind. The constructor spawns it and steps until it waits, for 100 frames at most; a test then
/// forces a state with begin and compares places, hits, shots or the scene's wind at known frames.
/// Two of the tests watch a lantern below the kite's body rather than the kite itself, since a jump
/// of the picture wouldn't show in its position.
/// </summary>
public class KiteTests : BossFight
{
    readonly EnemyWindBoss kite;

    public KiteTests() : base(1000, 0, 1)
    {
        kite = scene.world.Spawn(Winzald.kite).Get<EnemyWindBoss>()!;
        for (int i = 0; i < 100 && !kite.isState(WindBossState.Wait); i++) scene.steps();
    }

    float wind => scene.game.windVector.X;

    void begin(WindBossState state) => kite.setState(state, true);

    [Theory, InlineData(WindBossState.Damage), InlineData(WindBossState.Die)]
    public void A_blow_tears_it_up_from_the_ground_where_it_lies(WindBossState next)
    {
        begin(WindBossState.AttackFall);
        // By frame 165 it has struck the ground, which it does at about 155. One step into the
        // next state the lantern may be at most 50 units away, so the picture doesn't leap.
        scene.steps(165);
        var lantern = kite.Object.Find("body/LightL")!;
        var place = lantern.Position;
        begin(next);
        scene.steps();
        Assert.InRange(Vector3.Distance(place, lantern.Position), 0, 50);
    }

    [Fact]
    public void It_rights_itself_before_its_rush_is_over()
    {
        begin(WindBossState.AttackA);
        var lantern = kite.Object.Find("body/LightR")!;
        var place = lantern.Position;
        // The place is noted before each step, so at the end it is that of the last frame in the
        // rush. The distance measured is what the change of state itself moved.
        for (; kite.isState(WindBossState.AttackA); scene.steps()) place = lantern.Position;
        Assert.InRange(Vector3.Distance(place, lantern.Position), 0, 100);
    }

    [Fact]
    public void It_comes_down_on_its_target_and_nothing_reaches_it_above()
    {
        var hits = new List<int>();
        int frame = 0;
        // The handler reads the shared frame when it is called, so the list holds the frames at
        // which the hero was hurt.
        hero.cachedCollisionController!.onDamageHit += (_, _, _) => hits.Add(frame);
        // Runs the attack twice on the same kite, so whatever the first dive leaves behind would
        // show in the second.
        for (int life = 0; life < 2; life++, hits.Clear())
        {
            hero.warp(new(1000, 0, 0));
            kite.warp(default);
            begin(WindBossState.AttackFall);
            var unhurt = new List<int>();
            for (frame = 1; kite.isState(WindBossState.AttackFall) && frame < 400; frame++)
            {
                // Until now the hero was far away at 1000. Once the kite is above its target, at x
                // = 117, he is put right under it and strikes in each frame from here on.
                if (frame == 123)
                {
                    Assert.Equal(117, kite.position.X, 0.01);
                    hero.warp(kite.position);
                }
                int before = kite.hp;
                if (frame > 122) hero.strike();
                scene.steps();
                if (kite.hp == before) unhurt.Add(frame);
            }
            Assert.Contains(155, hits);
            // Frames 123 to 153: none of his blows may take hp while it is still above. The slam
            // then hurts him at 155.
            Assert.All(Enumerable.Range(123, 31), one => Assert.Contains(one, unhurt));
            // The loop has taken frame - 1 steps, so the attack lasts at least 184 frames.
            Assert.True(frame > 184);
        }
    }

    [Theory, InlineData(1, 2), InlineData(1, -2), InlineData(-1, 2), InlineData(-1, -2)]
    public void Whoever_stands_outside_its_mark_is_safe(float side, float away)
    {
        begin(WindBossState.AttackFall);
        expectSafeOutside(kite.SlamHit, 40, side, away);
    }

    [Fact]
    public void It_blows_fifteen_letters_and_a_wind_that_comes_and_goes()
    {
        begin(WindBossState.AttackBullet);
        var seen = new HashSet<(Bullet, int)>();
        // Sorted by frame, so the volleys can be compared in the order in which they came.
        var volleys = new SortedDictionary<int, List<float>>();
        int frame = 1;
        for (; kite.isState(WindBossState.AttackBullet) && frame < 600; frame++)
        {
            scene.steps();
            if (frame == 50) Assert.Equal(0.5f, wind, 0.011);
            if (frame == 100) Assert.Equal(new(-192, 0, 0), kite.position);
            foreach (var letter in scene.game.shots)
                if (seen.Add((letter, letter.life))) (volleys.TryGetValue(frame, out var volley) ? volley : volleys[frame] = []).Add(letter.position.Y);
        }
        // Six volleys make 3 + 2 + 3 + 2 + 3 + 2 = 15 letters, 31 frames apart.
        Assert.Equal([3, 2, 3, 2, 3, 2], volleys.Values.Select(volley => volley.Count));
        Assert.All(volleys.Keys.Zip(volleys.Keys.Skip(1)), pair => Assert.Equal(31, pair.Second - pair.First));
        Assert.Equal([-128, 0, 128], volleys.Values.First().Order());
        // The wind was at half strength at frame 50 and is full by the end of the attack. The
        // closing state then has 101 frames to bring it down to exactly 0.
        Assert.Equal(1, wind, 0.011);
        begin(WindBossState.AttackBulletEnd);
        scene.steps(101);
        Assert.Equal(0, wind);
    }

    [Theory, InlineData(WindBossState.AttackAStart_LR_A, 320, 104), InlineData(WindBossState.AttackAStart_LR_C, 320, -124)]
    [InlineData(WindBossState.AttackA_Rev, -400, 16)]
    public void It_lines_up_and_darts_through_the_whole_place(WindBossState start, float x, float y)
    {
        begin(start);
        // Lets it line up until that state reports its end, for 90 frames at most. The dart starts
        // from wherever this has put it, so the place after 30 frames depends on both.
        for (int i = 0; i < 90 && !kite.currentState!.isFinished; i++) scene.steps();
        begin(WindBossState.AttackA);
        scene.steps(30);
        Assert.Equal(x, kite.position.X, 0.01);
        Assert.Equal(y, kite.position.Y, 0.01);
    }

    [Fact]
    public void Whoever_makes_it_stagger_cuts_its_breath_short()
    {
        var breath = kite.ParticleObject[^1];
        begin(WindBossState.AttackBullet);
        scene.steps(150);
        Assert.True(breath.IsAlive);
        begin(WindBossState.Damage);
        // No step lies in between: the change of state itself must stop the particles.
        Assert.False(breath.IsAlive);
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void What_one_sees_of_it_flashes_and_fades_in_every_phase(int phase)
    {
        WinzaldLooks.showPhase(kite.Object, phase);
        // The picture shown has to be among LinkedSprites, and under the name of its own phase; it
        // isn't enough that it is visible.
        Assert.Contains(kite.LinkedSprites, picture => picture.IsShown && picture.Object.Name == $"Phase{phase}");
    }

    [Fact]
    public void Its_tail_hurts_nobody_once_it_is_beaten()
    {
        begin(WindBossState.AttackTail);
        scene.steps(36);
        // Makes sure that the tail's attack is running when the deadly blow falls.
        Assert.NotEmpty(kite.cachedCollisionController!.requestedAttacks);
        kite.setHP(1);
        hero.warp(kite.position - new Vector3(80, 0, 0)); // behind it
        hero.strike();
        scene.steps(2);
        Assert.True(kite.isDead);
        // Moves the hero to the other side, in front of the beaten kite. With 20 frames there and
        // full hp at the end, no part of the attack can have outlived it.
        hero.warp(kite.position + new Vector3(100, 0, 0));
        scene.steps(20);
        Assert.True(hero.isMaxHp);
    }

    [Fact]
    public void It_ends_without_a_breath_of_wind()
    {
        begin(WindBossState.AttackBullet);
        // After 150 frames letters are flying and the wind blows, so its death has both to clear
        // away.
        scene.steps(150);
        Assert.NotEmpty(scene.game.shots);
        Assert.InRange(defeat(kite, kite.position), 182, 192);
        Assert.Equal(0, wind);
        Assert.Equal(["LanternfallDeeds06"], scene.achievements.told);
    }

    [Fact]
    public void Its_fight_allocates_nothing()
    {
        expectNoGarbage(kite, 200, WindBossState.AttackAStart_LR_A, WindBossState.AttackA, WindBossState.AttackFall, WindBossState.AttackTail,
            WindBossState.AttackBullet);
    }
}
