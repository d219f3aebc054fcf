/*
 * Lets scripted presses drive the hero through the practice scene against twenty slimes and
 * measures the steps. Run equips him, buys the upgrades and places the slimes, then calls Fight
 * twice: a first time, twice as long, to warm up, and a second time under measurement.
 */
using app;
using app.manager;

/// <summary>What a step costs while the real hero fights a crowd with all that he has.</summary>
public static class HeroBench
{
    const int Slimes = 20, Steps = 1200, Beat = 86, Hold = 52;
    static readonly string[] presses = ["AttackA", "SkillA", "Dodge", "AttackA", "SkillB", "Special"];

    public static void Run()
    {
        var world = new World();
        world.Load(PracticeScene.build);
        Watch.Steps(world, 3);
        var (game, hero) = (GameManager.Instance!, GameManager.Instance!.primaryPlayer!);
        hero.weaponA = hero.skillWeaponA = hero.skillWeaponB = ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Sword);
        // Goes through the whole table of upgrades, so that he fights with all of them.
        for (int slot = 0; slot < ShopUpgrade.table.Length; slot++) GameData.current.purchaseUpgrade(slot);
        hero.initializeHP(int.MaxValue);
        // Integer division makes four rows of five, 30 apart; slime 7 stands 60 to the side and 30
        // up from him.
        for (int i = 0; i < Slimes; i++) game.generateEnemy(hero.position + new Vector3(i % 5 * 30, i / 5 * 30, 0), 1000, app.Slimes.slime);
        Fight(Steps * 2);
        var (time, bytes) = Watch.Measure(() => Fight(Steps));
        time /= Steps;
        Console.WriteLine($"hero: his fight with {Slimes} slimes takes {time:0.00} ms a step ({time * 6:0.0} % of a frame), {bytes / Steps} bytes allocated");
        world.Close();

        void Fight(int steps)
        {
            for (int i = 0; i < steps; i++)
            {
                // A new press comes every 86 steps, and after six of them, 516 steps, the list
                // starts over. Each call of Fight begins with the first press again.
                if (i % Beat == 0)
                {
                    hero.recoverySkill();
                    world.Devices.Play(presses[i / Beat % presses.Length], Hold);
                }
                world.Step();
            }
        }
    }
}
