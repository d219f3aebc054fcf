/*
 * Plays the arenas of the bosses and some quieter places in a HeroScene, and checks that the hero
 * stays visible, that the ground neither lets him out nor traps him, and that blows land where
 * they should. A test enters a place by its template, steps some frames, then forces a state, a
 * defeat or a warp and looks at the result after more frames. The managers and the camera are
 * reached through static instances, so they are read after entering. Several tests end in
 * expectThrough, which measures how far a foe covers the hero.
 */
using app.gui;

public class ArenaTests
{
    /// <summary>Whom the picture doesn't show can't be fought, and can't fight.</summary>
    [Fact]
    public void Wherever_a_hero_can_get_to_in_an_arena_or_on_the_green_he_is_seen()
    {
        using var scene = new HeroScene();
        var unseen = new List<string>();
        foreach (Template arena in new Template[]
        {
            ZoldHill.build, MillwheelLake.build, KettlesMouth.build, EchoLarder.build, LooseStringPlain.build, MothsBower.build, InnerGate.build,
            TheWinch.build, ChandelierHall.build, WrongGate.build, BreathersGreen.build,
        })
        {
            scene.enter(arena);
            var game = GameManager.Instance!;
            var tiles = game.CustomStage!.tile;
            var start = tiles.toCell(game.StartPosition);
            // Holds the cells already found. The queue starts as a copy of it, with the start cell
            // alone.
            HashSet<(int x, int y)> reached = [start];
            for (var open = new Queue<(int x, int y)>(reached); open.TryDequeue(out var cell);)
            {
                scene.hero.warp(tiles.toWorld(cell.x, cell.y));
                // No frame is stepped in this loop, so the camera has to be moved by hand after
                // the warp, or the next line would judge the view from the cell before.
                game.gameCamera!.updateCameraPos(true);
                // Collects each unseen cell by its distance from the start instead of failing at
                // once, so one run names them for all arenas.
                if (!Camera.Main!.View.Sees(scene.hero.position, 0)) unseen.Add($"{arena.Method.DeclaringType!.Name} {cell.x - start.x}, {cell.y - start.y}");
                // Add returns false for a cell found before, so each cell is queued once and the
                // loop ends. The ground is asked first, so closed cells never get into the set.
                foreach (var (x, y) in new[] { (cell.x + 1, cell.y), (cell.x - 1, cell.y), (cell.x, cell.y + 1), (cell.x, cell.y - 1) })
                    if (isOpen(tiles.getAttribute(x, y)) && reached.Add((x, y))) open.Enqueue((x, y));
            }
            // A start that is shut in would leave almost nothing to look at, and the list of
            // unseen cells would be empty for the wrong reason.
            Assert.True(reached.Count > 100);
        }
        Assert.Empty(unseen);

        // A cell without an attribute counts as closed too, which stops the search where the map
        // has no ground to tell of.
        static bool isOpen(TileAttribute? ground) => ground is not (null or TileAttribute.Wall or TileAttribute.Fall or TileAttribute.NoFall);
    }

    [Fact]
    public void Whoever_walks_on_unseen_while_a_freed_lantern_is_shown_uses_nothing_until_he_is_seen()
    {
        using var scene = new HeroScene();
        scene.enter(KettlesMouth.build);
        scene.steps(100);
        var stoker = scene.world.Scene!.GetBelow<EnemyVolcanoBoss>()!;
        stoker.setHP(0);
        stoker.die(scene.hero);
        scene.hero.warp(new(48, -110, 0)); // at the chest
        // The count runs down from 500, so the loop ends even if the chest is never offered; the
        // type check after it then fails on null.
        int unseen = 0, most = 500;
        for (; InteractableManager.Instance!.offered == null && most > 0; most--, scene.steps(1))
            if (!Camera.Main!.View.Sees(scene.hero.position, 0)) unseen++;
        Assert.IsType<TreasureBox>(InteractableManager.Instance.offered);
        // More than 100 unseen frames prove that the camera really was elsewhere while he stood at
        // the chest. The second half proves that the offer came only with him in view.
        Assert.True(unseen > 100 && Camera.Main!.View.Sees(scene.hero.position, 0));
    }

    /// <summary>Whoever runs up to him meets his first blow there.</summary>
    [Fact]
    public void The_name_of_a_boss_turns_pale_while_the_hero_passes_behind_it()
    {
        using var scene = new HeroScene();
        scene.enter(InnerGate.build);
        scene.steps(40);
        var name = scene.world.Scene!.GetBelow<AreaBanner>()!.Object.Get<CanvasGroup>()!;
        // Full strength before he moves, so that the paleness below is due to his passing.
        Assert.Equal(1, name.Alpha);
        scene.push(0, 1, 75);
        scene.steps(75);
        Assert.Equal(0.3f, name.Alpha);
    }

    /// <summary>Most of them stand further off than he aims at by himself.</summary>
    [Fact]
    public void An_arrow_shot_straight_from_the_entrance_of_an_arena_hits_its_boss()
    {
        using var scene = new HeroScene();
        foreach (Template arena in new Template[] { ZoldHill.build, KettlesMouth.build, LooseStringPlain.build, MothsBower.build, InnerGate.build })
        {
            scene.enter(arena);
            scene.hero.weaponA = scene.make(WeaponKind.Bow);
            scene.press("AttackA", 34);
            scene.steps(80);
            // It is enough that one foe has lost life, whichever part of the boss the arrow met.
            Assert.Contains(EnemyManager.Instance!.enemyWorks, static foe => !foe.isMaxHp);
        }
    }

    [Fact]
    public void Nobody_rolls_round_the_stakes_out_of_Winzalds_arena()
    {
        using var scene = new HeroScene();
        scene.enter(LooseStringPlain.build);
        Vector3 corner = new(371.9f, 137.9f, 0);
        scene.hero.warp(corner);
        // An angle of PI / 4 points up and to the right, out of the arena from this corner.
        scene.hero.moveDirection = MathF.PI / 4;
        scene.press("Dodge");
        scene.steps(80);
        // Only X is compared: he may slide up or down along the stakes, but not get more than 16
        // past them.
        Assert.Equal(corner.X, scene.hero.position.X, 16f);
    }

    [Theory, InlineData(-1, 1), InlineData(1, 1), InlineData(-1, -1), InlineData(1, -1)]
    public void Winzald_darts_into_every_corner_of_its_arena(int x, int y)
    {
        using var scene = new HeroScene();
        scene.enter(LooseStringPlain.build);
        scene.steps(100);
        var kite = scene.world.Scene!.GetBelow<EnemyWindBoss>()!;
        // The signs choose the corner: (-1, 1) puts him at (-300, 100).
        scene.hero.warp(new(x * 300, y * 100, 0));
        // The push lasts 60 frames, through the 46 of the start and into the dart, so he stays
        // pressed into his corner.
        scene.push(x, y, 60);
        // Upper corners begin with the A start and lower ones with the C start, so that the dart
        // runs at the hero's height.
        kite.setState(y > 0 ? WindBossState.AttackAStart_LR_A : WindBossState.AttackAStart_LR_C, true);
        scene.steps(46);
        // Nothing may have hurt him yet, or the wound below would say nothing about the dart
        // itself.
        Assert.True(scene.hero.isMaxHp);
        kite.setState(WindBossState.AttackA, true);
        scene.steps(30);
        Assert.False(scene.hero.isMaxHp);
    }

    [Fact]
    public void Nothing_stands_in_the_way_of_Winzalds_letters()
    {
        using var scene = new HeroScene();
        scene.enter(LooseStringPlain.build);
        scene.steps(200);
        scene.world.Scene!.GetBelow<EnemyWindBoss>()!.setState(WindBossState.AttackBullet, true);
        scene.steps(180);
        var letters = GameManager.Instance!.shots.OfType<BulletDelayExplosion>().ToList();
        // Several letters may fly in one row, so the rows are made distinct. Each of the five, 64
        // apart, must have at least one letter in flight.
        Assert.Equal([-128, -64, 0, 64, 128], letters.Select(letter => letter.position.Y).Distinct().Order());
        Assert.All(letters, letter => Assert.True(letter.position.X > -192));
    }

    /// <summary>Whoever stood between his furniture was safe while he charged against it.</summary>
    [Theory, InlineData(-380, -262), InlineData(-262, -380), InlineData(-135, -262), InlineData(217, 53)]
    public void Flaymer_charges_at_whoever_stands_at_his_railing(float from, float to)
    {
        using var scene = new HeroScene();
        scene.enter(KettlesMouth.build);
        scene.steps(100);
        var stoker = scene.world.Scene!.GetBelow<EnemyVolcanoBoss>()!;
        // Heights of 207 and 220 put both nearly in one row, so the charge runs almost straight
        // sideways. In the first case the hero is 118 away.
        stoker.warp(new(from, 207, 0));
        scene.hero.warp(new(to, 220, 0));
        scene.steps(1);
        stoker.setState(VolcanoBossState.AttackDash, true);
        scene.steps(40);
        Assert.False(scene.hero.isMaxHp);
    }

    /// <summary>The game was closed after the victory: nobody is left to lie down.</summary>
    [Fact]
    public void Whoever_comes_back_finds_Glinarz_in_its_bed()
    {
        using var scene = new HeroScene();
        scene.enter(ZoldHill.build);
        scene.steps(10);
        // Read before the boss is sent away, while there is still a boss to ask.
        var bed = scene.world.Scene!.GetBelow<EnemyGolemBoss>()!.Bed;
        // Takes the foes away without a defeat, so nothing of the boss's own lying down can bring
        // it to its bed.
        EnemyManager.Instance!.sendAway();
        scene.steps(1);
        Assert.Equal(bed, scene.world.Scene.Find("Field")!.Find("Glinarz")!.Position);
    }

    [Fact]
    public void Glinarz_shuts_nobody_in_who_rolls_over_its_hollow_as_it_lies_down()
    {
        using var scene = new HeroScene();
        scene.enter(ZoldHill.build);
        var edge = new Vector3(-96, 220, 0);
        scene.hero.warp(edge);
        // An angle of PI / 2 points straight up, from the edge over the hollow.
        scene.hero.moveDirection = MathF.PI / 2;
        scene.press("Dodge");
        scene.steps(20);
        // Calls the handler directly instead of beating the boss, so that it lies down exactly 20
        // frames after the roll was asked for.
        scene.world.Scene!.GetBelow<EnemyGolemBoss>()!.onLetGo!();
        scene.steps(60);
        // He has to end within 20 of the height he rolled from, and not in the middle of what has
        // closed.
        Assert.InRange(scene.hero.position.Y, edge.Y - 20, edge.Y + 20);
    }

    [Fact]
    public void Day_breaks_when_Judarl_lets_go_of_the_greatest_lantern()
    {
        using var scene = new HeroScene();
        scene.enter(TheWinch.build);
        scene.steps(10);
        float dusk = light();
        scene.world.Scene!.GetBelow<EnemySentinelBoss>()!.onLetGo!();
        scene.steps(190);
        // Brighter by at least a fifth, but no more than three times, so that a glaring scene
        // fails as well.
        Assert.InRange(light(), dusk * 1.2f, dusk * 3);

        // Takes the length of the colour as one number for its brightness, and reads it anew at
        // each call.
        static float light() => GameManager.Instance!.currentColor!.ColorA.Length();
    }

    [Fact]
    public void What_is_left_of_a_boss_does_not_hide_the_hero()
    {
        using var scene = new HeroScene();
        foreach (var (arena, behind) in new (Template, Vector3)[]
        {
            (KettlesMouth.build, new(0, 170, 0)), (TheWinch.build, new(194, 230, 0)), (TheWinch.build, new(-194, 230, 0)), (ChandelierHall.build, new(0, 130, 0)),
        })
        {
            scene.enter(arena);
            scene.steps(10);
            // The foes go without a fight, and the frames after it give the remains time to be
            // there before anything is counted.
            EnemyManager.Instance!.sendAway();
            scene.steps(100);
            var solid = faded();
            scene.hero.warp(behind);
            scene.steps(40);
            // Nothing may be faded while he stands elsewhere, and exactly one thing once he is
            // behind it. A second one would mean that something fades which doesn't hide him.
            Assert.Equal((0, 1), (solid, faded()));
        }

        int faded()
        {
            var veils = new List<SpriteTransparency>();
            scene.world.Scene!.GetAllBelow(veils);
            // The first picture speaks for the whole veil; below half its strength it counts as
            // faded.
            return veils.Count(static veil => veil.Pictures[0].Alpha < 0.5f);
        }
    }

    [Fact]
    public void What_stands_in_an_arena_or_a_camp_does_not_hide_the_hero()
    {
        using var scene = new HeroScene();
        foreach (var (place, behind) in new (Template, Vector3)[]
        {
            (ZoldHill.build, new(-432, 228, 0)), (TheWinch.build, new(-320, 72, 0)), (MillwheelLake.build, new(528, 200, 0)),
            (Waystations.of(UniqueStageId.Snow), new(176, 32, 0)), (Waystations.of(UniqueStageId.WastelandBoss_Setup), new(-272, 48, 0)),
            (ChandelierHall.build, new(72, 520, 0)), (BreathersGreen.build, new(400, 272, 0)), (BreathersGreen.build, new(432, 144, 0)),
            (WrongGate.build, new(272, -48, 0)), (TheWinch.build, new(-336, 208, 0)), (TheWinch.build, new(336, 208, 0)),
            (Waystations.of(UniqueStageId.FortBoss2_Setup), new(16, -16, 0)), (Sanctuary.build, new(-368, 144, 0)),
            (BreathersGreen.build, new(304, 8, 0)), (BreathersGreen.build, new(176, -248, 0)), (Waystations.of(UniqueStageId.MysticForestBoss_Setup), new(-208, 28, 0)),
        })
        {
            scene.enter(place);
            scene.hero.warp(behind);
            scene.steps(40);
            var veils = new List<SpriteTransparency>();
            scene.world.Scene!.GetAllBelow(veils);
            // Looks only at the veil nearest to his place, so other veils may be faded or not. A
            // place without a single veil fails here as well.
            Assert.InRange(veils.MinBy(veil => Vector3.Distance(veil.Object.Position, behind))!.Pictures[0].Alpha, 0, 0.5f);
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Machir_and_Dolu_stand_at_ease_once_both_have_fallen(bool isDoluFirst)
    {
        using var scene = new HeroScene();
        scene.enter(WrongGate.build);
        var dolu = scene.world.Scene!.GetBelow<EnemyDarkKnightB>()!;
        dolu.setHP(1);
        scene.steps(10);
        // The row decides who falls first, as the lamp must not depend on the order.
        Enemy machir = (Enemy)dolu.Buddy!, first = isDoluFirst ? dolu : machir, last = isDoluFirst ? machir : dolu;
        beat(first);
        scene.steps(60);
        beat(last);
        // The lamp is looked for in each frame in which one of the two still exists, so it may
        // come neither with the first fall nor while the last one fades.
        for (; first.Exists() || last.Exists(); scene.steps(1)) Assert.Null(lamp());
        Assert.NotNull(lamp());

        // Looks by name at each call, because the lamp isn't in the field until both are gone;
        // null means not yet.
        SceneObject? lamp() => scene.world.Scene.Find("Field")!.Find("GateLamp");

        void beat(Enemy guard)
        {
            // The life goes first and die is called by hand, so no blow has to land and the frame
            // of the fall is known.
            guard.setHP(0);
            guard.die(scene.hero);
        }
    }

    [Fact]
    public void Nothing_holds_whoever_comes_to_where_a_boss_fades()
    {
        using var scene = new HeroScene();
        hold<EnemyDeepForestBoss, EnemyDeepForestBoss>(MothsBower.build);
        hold<EnemyGolemBoss, EnemyGolemBossHand>(ZoldHill.build);
        hold<EnemyFrostBoss, EnemyFrostBossBody>(MillwheelLake.build);

        // The part is what the hero could bump into: for Mashuri the boss herself, for the others
        // a hand or a wheel.
        void hold<TBoss, TPart>(Template arena) where TBoss : Boss where TPart : Character
        {
            scene.enter(arena);
            var boss = scene.world.Scene!.GetBelow<TBoss>()!;
            var part = scene.world.Scene.GetBelow<TPart>()!;
            boss.setHP(0);
            boss.die(scene.hero);
            // Waits until the part is almost invisible but still there, the moment at which an
            // unseen body would push him.
            scene.steps(10);
            while (part.alpha > 0.2f) scene.steps(1);
            // Puts him right into the part, so that anything still solid must push him within the
            // next two frames.
            scene.hero.warp(part.position);
            scene.steps(2);
            Assert.False(scene.hero.isPushed);
        }
    }

    /// <summary>She is drawn further away than she is, so as not to hide him.</summary>
    [Fact]
    public void Mashuri_is_seen_before_her_bed_also_when_she_strikes_whoever_stands_next_to_it()
    {
        using var scene = new HeroScene();
        scene.enter(MothsBower.build);
        var moth = scene.world.Scene!.GetBelow<EnemyDeepForestBoss>()!;
        scene.hero.warp(new(77, 201, 0));
        scene.steps(2);
        // The offset of 48 and 64 makes a distance of 80, near enough to strike him beside the
        // bed.
        moth.warp(scene.hero.cog - new Vector3(48, 64, 0));
        var view = Camera.Main!.View;
        // What has the smaller distance in the view is drawn in front, so her body must be nearer
        // than this row of the bed.
        Assert.True(view.Distance(moth.BodyTransform!.Position) < view.Distance(scene.world.Scene.Find("Field/Map/Bed/row")!.Position));
    }

    /// <summary>It hangs before everybody, also before those who strike it from below.</summary>
    [Fact]
    public void Judarls_eye_does_not_hide_the_hero()
    {
        using var scene = new HeroScene();
        scene.enter(TheWinch.build);
        var tower = scene.world.Scene!.GetBelow<EnemySentinelBoss>()!;
        tower.setHP(0);
        tower.die(scene.hero);
        scene.steps(400);
        expectThrough(scene.hero, tower.HeadCore, -80, -190); // also while it comes up
        // The tower comes back after this death. The loop waits until it no longer counts as dead,
        // at most 200 frames, as the offsets below fit the eye once it is up.
        for (int i = 0; i < 200 && tower.isDead; i++) scene.steps(1);
        expectThrough(scene.hero, tower.HeadCore, -20, -210);
    }

    [Fact]
    public void Glinarzs_hands_stand_upright_and_do_not_hide_the_hero()
    {
        using var scene = new HeroScene();
        scene.enter(ZoldHill.build);
        var hill = scene.world.Scene!.GetBelow<EnemyGolemBoss>()!;
        hill.setState(GolemBossState.Wait);
        scene.steps(15);
        foreach (var hand in hill.hands)
        {
            // A hand that turned on its own would differ from the boss's rotation.
            Assert.Equal(hill.rotation, hand.rotation);
            expectThrough(scene.hero, hand, 34, -34);
        }
    }

    [Fact]
    public void Flaymers_hat_and_Eurozas_wheels_do_not_hide_the_hero()
    {
        using var scene = new HeroScene();
        scene.enter(KettlesMouth.build);
        scene.steps(400);
        expectThrough(scene.hero, scene.world.Scene!.GetBelow<EnemyVolcanoBoss>()!, 170, -34);
        scene.enter(MillwheelLake.build);
        scene.steps(400);
        expectThrough(scene.hero, scene.world.Scene!.GetBelow<EnemyFrostBossBody>()!, -10, -250);
    }

    /// <summary>She hangs behind whoever strikes her from above.</summary>
    [Fact]
    public void The_hero_keeps_his_colours_before_Mashuri()
    {
        using var scene = new HeroScene();
        scene.enter(MothsBower.build);
        scene.steps(400);
        expectThrough(scene.hero, scene.world.Scene!.GetBelow<EnemyDeepForestBoss>()!, 80, 25);
    }

    /// <summary>He shines through from here, and need not from there.</summary>
    static void expectThrough(Player hero, Character foe, float hidden, float free)
    {
        // Both arguments are heights above the foe's position, negative for below it. At the first
        // he must be covered by 3 to 5, at the second not at all.
        Assert.InRange(coveredAt(hidden), 3, 5);
        Assert.Equal(0, coveredAt(free));

        int coveredAt(float away)
        {
            // Moves the object alone and steps no frame, so the foe stays where it is and both
            // measurements are of the same moment.
            hero.Object.Position = foe.position + new Vector3(0, away, 0);
            return hero.Object.Get<HeroThrough>()!.covered;
        }
    }
}
