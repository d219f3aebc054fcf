/// <summary>What every enemy does, whatever its kind.</summary>
public class EnemyTests
{
    static readonly CollisionData body = new() { Category = CollisionCategory.Damage, Shapes = [new(default, default, 12, true)] };
    readonly PlayScene scene = new();

    sealed class Brute : Enemy
    {
        public enum State { Strike, Die, Run, Damage, Wait }

        public State forgotten { get; init; } = State.Strike;

        protected override void OnCreate()
        {
            base.OnCreate();
            createStateList<State>();
            createAttack(State.Strike).addWait(60).addFinishedEvent(gotoWait);
            createWaitState();
            createDamageState();
            createJumpDieState();
            if (forgotten != State.Run) createChaseState();
        }

        protected override void selectAttack() => setState(State.Strike);
    }

    Brute add(float x, Brute.State forgotten = Brute.State.Strike)
    {
        var brute = new Brute { EnemyID = EnemyId.Goblin, Parameter = new() { PressRadius = 0, Durability = 20 }, Body = body, forgotten = forgotten };
        return scene.place(brute, x, 0, new CollisionContoller(), new Animator { Clips = Assets.Get(EnemySprites.goblin).Clips });
    }

    [Fact]
    public void The_shared_states_are_known_by_name_and_a_forgotten_one_is_told()
    {
        scene.add(new EnemyManager());
        var hero = scene.addHero(40, 0, new() { DurabilityDamage = 100, Shapes = [new(default, default, 100, true)] });
        var brute = add(0);
        scene.steps();
        Assert.True(brute.isState(Brute.State.Wait));
        hero.strike();
        scene.steps(3);
        Assert.True(brute.isState(Brute.State.Damage));
        brute.setHP(1);
        scene.steps(90);
        hero.strike();
        scene.steps(60);
        Assert.False(brute.Exists());

        add(0, forgotten: Brute.State.Run);
        scene.steps();
        Assert.Contains("Goblin has no state Run", Assert.Single(LoggedErrors.Take()).ToString());
    }
}
