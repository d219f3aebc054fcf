/// <summary>Whatever he was doing when a menu opened goes on as if nothing had been.</summary>
public class PauseTests
{
    /// <summary>
    /// Play is the number of frames recorded for a weapon, and fight records twice as many. Pause
    /// is how long each stop lasts.
    /// </summary>
    const int Play = 150, Pause = 41;

    [Theory]
    [InlineData(WeaponKind.Sword, "AttackA")]
    [InlineData(WeaponKind.Fist, "SkillA")]
    [InlineData(WeaponKind.Bow, "SkillB")]
    [InlineData(WeaponKind.FireRod, "AttackA")]
    [InlineData(WeaponKind.IceRod, "SkillA")]
    [InlineData(WeaponKind.ThunderRod, "SkillB")]
    [InlineData(WeaponKind.LightRod, "SkillA")]
    [InlineData(WeaponKind.Bomb, "AttackA")]
    [InlineData(WeaponKind.Flail, "SkillB")]
    public void A_pause_changes_no_blow_and_no_shot(WeaponKind weapon, string button)
    {
        var whole = play(weapon, button, []);
        // Without a single hit the comparison below could succeed on two runs in which nothing
        // happened.
        Assert.Contains(whole, frame => frame.hits);
        // Both lists are compared frame by frame and exactly, so a shot or step that comes one
        // frame late already fails.
        Assert.Equal(whole, play(weapon, button, [12, 30, 58]));
    }

    [Fact]
    public void A_pause_changes_no_step_and_no_attack_of_his_enemies()
    {
        var whole = fight([]);
        Assert.Contains(whole, enemy => enemy.attacks);
        Assert.Equal(whole, fight([61, 83, 133]));
    }

    /// <summary>
    /// Plays one attack in a fresh scene and records each frame after the button is released.
    /// Pauses are put in before the frames named and are not recorded, so both runs give lists of
    /// the same length.
    /// </summary>
    static List<(bool hits, PlayerStateId state, Vector3 place, Vector3 shots)> play(WeaponKind weapon, string button, int[] pauses)
    {
        using var scene = new HeroScene(weapon);
        for (int slot = 0; slot < ShopUpgrade.table.Length; slot++)
            if (ShopUpgrade.table[slot]?.kind == ShopUpgradeKind.Skill) GameData.current.purchaseUpgrade(slot);
        var (hero, game) = (scene.hero, GameManager.Instance!);
        hero.skillWeaponA = hero.skillWeaponB = scene.make(weapon);
        hero.recoverySkill();
        scene.push(1, 0, 40);
        scene.steps(45);
        // Reseeded after the walk and just before the attack, so both runs draw the same random
        // numbers from here on.
        RandomUtil.reseed(5);
        // The bow is held for 40 frames and the others for one; the same number of steps follows,
        // so recording starts when the press ends.
        int held = weapon == WeaponKind.Bow ? 40 : 1;
        scene.press(button, held);
        scene.steps(held);

        var seen = new List<(bool, PlayerStateId, Vector3, Vector3)>();
        for (int frame = 0; frame < Play; frame++)
        {
            if (pauses.Contains(frame)) pause(scene);
            int before = life();
            scene.steps(1);
            // Adds up the places of the shots, so one that is missing or displaced changes the
            // sum.
            var shots = game.shots.Aggregate(Vector3.Zero, (sum, shot) => sum + shot.position);
            seen.Add((life() < before, (PlayerStateId)hero.getCurrentStateID(), hero.position, shots));
        }
        return seen;

        static int life() => EnemyManager.Instance!.enemyWorks.Sum(dummy => dummy.hp);
    }

    static List<(bool attacks, Vector3 place)> fight(int[] pauses)
    {
        using var scene = new HeroScene();
        // Gives him enough life to outlast the goblins for all 300 frames.
        scene.hero.initializeHP(int.MaxValue / 2);
        RandomUtil.reseed(5);
        Enemy[] goblins = [.. from i in Enumerable.Range(0, 3)
                              let place = scene.hero.position + new Vector3(80 + 20 * i, 20 * i, 0)
                              select scene.world.Spawn(EnemyKind.of(EnemyId.Goblin).Make!, place, parent: GameManager.Instance!.temp).Get<Enemy>()!];
        var seen = new List<(bool, Vector3)>();
        for (int frame = 0; frame < 2 * Play; frame++)
        {
            if (pauses.Contains(frame)) pause(scene);
            scene.steps(1);
            // Three entries a frame, in the order of the array, make 900 for a run.
            foreach (var goblin in goblins) seen.Add((goblin.isAttack, goblin.position));
        }
        return seen;
    }

    static void pause(HeroScene scene)
    {
        GameManager.Instance!.requestPause();
        scene.steps(Pause);
        GameManager.Instance.resume();
        // This step is not recorded either. The lists can only match if it does not move the fight
        // on; otherwise all that follows would be one frame ahead.
        scene.steps(1);
    }
}
