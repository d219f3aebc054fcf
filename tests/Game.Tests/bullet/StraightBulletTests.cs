public class StraightBulletTests
{
    static readonly CollisionData touch = new() { Shapes = [new(default, default, 4, true)] };
    readonly PlayScene scene = new();
    readonly Hero hero;

    public StraightBulletTests() => hero = scene.addHero(0, 0);

    BulletStraight shoot(BulletStraightParameterResource flight, float angle = 0) =>
        (BulletStraight)hero.requestBullet(() => Shots.build(new BulletStraight { Resource = flight, Shape = touch }, ShotSprites.foeSpit), default, angle)!;

    [Fact]
    public void Flies_its_distance_to_the_unit_and_is_gone()
    {
        var shot = shoot(new());
        scene.steps(50);
        Assert.Equal(160, shot.position.X, 2);
        scene.steps(50);
        Assert.Equal((320, false), (MathF.Round(shot.position.X, 2), shot.isDisposed));
        scene.steps();
        Assert.True(shot.isDisposed);
    }

    [Fact]
    public void Gathers_speed_from_rest()
    {
        var shot = shoot(new() { Flags = StraightBulletFlags.Accel });
        scene.steps(13);
        Assert.Equal(3.2f * 13 * 14 / 2, shot.position.X, 2);
        scene.steps();
        Assert.Equal(320, shot.position.X, 2);
    }

    [Fact]
    public void Its_pictures_run_and_end_with_it()
    {
        Template kind = () => Shots.build(new BulletStraight { Resource = new() { Distance = 100 }, Shape = touch }, ShotSprites.foeSpit);
        for (int life = 0; life < 2; life++)
        {
            var shot = hero.requestBullet(kind, default, 0)!;
            var book = shot.Object.Get<SpriteAnimation>()!;
            book.playOnce(book.CustomWork[0]);
            scene.steps(60);
            Assert.Equal((false, false, 1 + life * 2), (book.isPlay, shot.isDisposed, book.life));
            shot.kill();
        }
    }
}
