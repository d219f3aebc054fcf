public class PoolTests
{
    readonly PlayScene scene = new();
    readonly ObjectPool pool;

    public PoolTests() => pool = new ObjectPool(() => { var made = new SceneObject("shot"); made.Add(new Shot()); return made; }, scene.game.temp);

    sealed class Shot : PooledObject
    {
        public int lives;
        public override void initialize()
        {
            base.initialize();
            lives++;
            Assert.True(Object.IsActiveInScene && Object.Parent != null);
            Object.LocalPosition = new(5, 0, 0);
        }
    }

    [Fact]
    public void At_its_limit_the_pool_takes_the_oldest_from_its_user()
    {
        var shots = new List<Shot>();
        for (int i = 0; i < 8; i++) shots.Add(pool.get<Shot>(7)!);
        Assert.Same(shots[0], shots[7]);
        Assert.Equal((7, 2, 1), (pool.count, shots[0].lives, shots[1].lives));
        Assert.Same(shots[1], pool.get<Shot>(7));
    }

    [Fact]
    public void The_last_returned_is_the_first_taken_and_its_old_holders_have_lost_it()
    {
        var (a, b) = (pool.get<Shot>()!, pool.get<Shot>()!);
        PoolRef<Shot> held = b;
        Assert.Same(b, held.value);
        a.dispose();
        b.dispose();
        b.dispose();
        Assert.Equal((0, false), (pool.count, b.Object.Active));
        Assert.Same(b, pool.get<Shot>(resetTransform: true));
        Assert.Equal(Vector3.Zero, b.Object.LocalPosition);
        Assert.Null(held.value);
    }

    [Fact]
    public void Listeners_hear_of_one_end_and_a_full_release_reaches_what_was_destroyed_from_outside()
    {
        int heard = 0;
        var (a, b) = (pool.get<Shot>()!, pool.get<Shot>()!);
        a.onDisposed += () => heard++;
        a.onDisposed += () => heard++;
        b.Object.Destroy();
        pool.releaseAll(true);
        Assert.Equal((2, 0), (heard, pool.count));
        Assert.Same(a, pool.get<Shot>());
        Assert.NotSame(b, pool.get<Shot>());
        a.dispose();
        Assert.Equal(2, heard);
    }
}
