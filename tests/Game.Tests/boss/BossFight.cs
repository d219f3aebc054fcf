/// <summary>A hero with a wide blow and much life, and what every fight against a boss has to keep.</summary>
public abstract class BossFight
{
    private protected readonly PlayScene scene = new();
    private protected readonly Hero hero;

    /// <summary>Rest is how many frames a victim is safe from his next blow; a weight of 0 never makes anybody stagger.</summary>
    private protected BossFight(float x, float y, float rest, float reach = 90, int weight = 0)
    {
        scene.add(new EnemyManager());
        hero = scene.addHero(x, y, new() { Shapes = [new(default, default, reach, true)], DurabilityDamage = weight, NoHitTimer = rest });
        hero.initializeHP(int.MaxValue);
    }

    private protected IEnumerable<T> shots<T>() where T : Bullet => scene.game.shots.OfType<T>();

    /// <summary>Its last point goes with a blow from there: nothing hurts any more, and nothing is won before it is gone. Tells after how many frames.</summary>
    private protected int defeat(Enemy boss, Vector3 place)
    {
        boss.setHP(1);
        hero.warp(place);
        hero.strike();
        int frames = 0;
        for (; boss.Exists() && frames < 400; frames++)
        {
            scene.steps();
            Assert.False(EnemyManager.Instance!.isAllEnemyDead() && boss.Exists());
            if (boss.isDead) Assert.Empty(scene.game.shots);
        }
        Assert.Empty(EnemyManager.Instance!.enemyWorks);
        Assert.True(EnemyManager.Instance.isAllEnemyDead());
        return frames;
    }

    private protected bool stopsWhenHit(Character part)
    {
        hero.onAttackHit(new(), new() { HitStop = 4 }, part);
        scene.steps(2);
        return part.localTimeScale < 1;
    }

    /// <summary>So many frames after the mark has come, the blow has fallen. The hero stood so far outside of it, above or below.</summary>
    private protected void expectSafeOutside(CollisionData blow, int frames, float side, float away)
    {
        var pool = scene.game.PooledObjects.getPool(PoolKind.Warning);
        for (int i = 0; i < 200 && pool.firstActive == null; i++) scene.steps();
        hero.warp(pool.firstActive!.Object.Object.Position + new Vector3(0, side * (WarningMarkerAction.widthOf(blow) / 2 + away), 0));
        scene.steps(frames);
        Assert.Equal(away > 0, hero.isMaxHp);
    }

    private protected void expectNoGarbage<TState>(Enemy boss, int framesEach, params TState[] attacks) where TState : struct, Enum => Garbage.expectNone(8, () =>
    {
        foreach (var attack in attacks)
        {
            boss.setState(attack, true);
            scene.steps(framesEach);
        }
    });
}
