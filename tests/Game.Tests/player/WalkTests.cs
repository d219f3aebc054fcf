/// <summary>Walking with a pad in the hand.</summary>
public sealed class WalkTests : IDisposable
{
    readonly HeroScene scene = new();
    Player hero => scene.hero;

    public void Dispose() => scene.Dispose();

    [Fact]
    public void Neither_a_light_first_push_nor_a_click_of_the_mouse_holds_him_up()
    {
        var start = hero.position;
        scene.world.Devices.Tilt(new(0.3f, 0));
        scene.steps(10);
        Assert.Equal(22, hero.position.X - start.X, 0.1);
        scene.world.Devices.Touch(0, default, true, DeviceKind.Mouse);
        scene.steps(10);
        Assert.Equal(44, hero.position.X - start.X, 0.1);
    }

    [Fact]
    public void His_picture_stands_still_in_a_corner()
    {
        hero.warp(new(0, 100, 0));
        scene.push(1, 0.2f, 260);
        scene.steps(250);
        var place = hero.Stand!.Position;
        for (int i = 0; i < 8; i++)
        {
            scene.steps(1);
            Assert.Equal(0, Vector3.Distance(place, hero.Stand.Position), 0.01);
            Assert.True(Vector3.Distance(place, hero.position) < 3);
        }
    }
}
