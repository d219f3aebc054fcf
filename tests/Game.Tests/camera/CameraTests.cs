public class CameraTests
{
    readonly PlayScene scene = new();
    readonly SceneObject target = new("target") { Active = true };
    readonly GameCamera camera;

    public CameraTests()
    {
        camera = scene.add(new GameCamera { TargetTransform = target });
        scene.steps();
    }

    float x => camera.Object.Position.X;

    [Fact]
    public void It_glides_after_its_target()
    {
        target.Position = new(100, 0, -50);
        var seen = new float[31];
        for (int i = 1; i <= 30; i++)
        {
            scene.steps();
            seen[i] = x;
        }
        Assert.Equal([0.7957f, 2.9472f, 59.289f, 90.792f], new[] { seen[1], seen[2], seen[15], seen[30] }, (a, b) => MathF.Abs(a - b) < 2e-3f);
        Assert.Equal((-200, -350), (camera.Object.Position.Y, camera.Object.Position.Z));
    }

    [Fact]
    public void A_shake_gives_way_only_to_one_that_lasts_as_long_and_leaves_nothing_behind()
    {
        camera.RequestCameraShake(3, 12);
        scene.steps(7);
        camera.RequestCameraShake(8, 4);
        scene.steps();
        Assert.Equal(3, Vector3.Distance(camera.Object.Position, camera.Offset), 1e-3f);
        camera.RequestCameraShake(1, 12);
        scene.steps(12);
        Assert.Equal(1, Vector3.Distance(camera.Object.Position, camera.Offset), 1e-3f);
        scene.steps();
        Assert.Equal(camera.Offset, camera.Object.Position);
    }

    [Theory]
    [InlineData(640, 480, 54)]
    [InlineData(1200, 800, 50.625f)]
    [InlineData(2000, 1000, 45)]
    [InlineData(0, 0, 45)] // minimised
    public void A_narrow_window_sees_more(int width, int height, float view)
    {
        camera.Enabled = false; // as in a pause
        (scene.world.Screen.Width, scene.world.Screen.Height) = (width, height);
        scene.steps();
        Assert.Equal(view, camera.cachedCamera.FieldOfView, 1e-3f);
    }

    [Fact]
    public void An_arena_holds_it_and_a_close_up_ends()
    {
        (camera.IsFixed, camera.Xmin, camera.Xmax, camera.Ymin, camera.Ymax) = (true, -10, 10, -200, 200);
        target.Position = new(500, 0, 0);
        scene.steps(90);
        Assert.Equal(10, x, 0.5f);
        camera.requestZoom(45);
        scene.steps(45);
        Assert.InRange(camera.Object.Position.Z, -302, -300);
        scene.steps(90);
        Assert.Equal(-350, camera.Object.Position.Z, 0.1f);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1280, 1024)]
    [InlineData(720, 1280)]
    public void Whoever_stands_in_the_corner_of_an_arena_is_seen_in_any_window_and_in_a_close_up(int width, int height)
    {
        (scene.world.Screen.Width, scene.world.Screen.Height) = (width, height);
        camera.Object.LocalEuler = new(Camera.FieldTilt, 0, 0);
        (camera.Offset, camera.IsFixed, camera.Xmin, camera.Xmax, camera.Ymin, camera.Ymax) = (GameCamera.usualOffset * 1.7f, true, -150, 150, -190, -168);
        target.Position = new(520, -80, 0);
        for (int i = 0; i < 2; i++)
        {
            scene.steps(60);
            var seen = camera.cachedCamera.ToScreen(target.Position);
            Assert.True(seen.X > 0 && seen.X < width && seen.Y > 0 && seen.Y < height, $"{seen}");
            camera.requestZoom(60);
        }
    }

    [Fact]
    public void The_colour_behind_the_world_fades()
    {
        camera.cachedCamera.Background = default;
        camera.changeColor(Vector4.One, 10);
        scene.steps(4);
        Assert.InRange(camera.cachedCamera.Background.X, 0.4f, 0.5f);
        scene.steps(6);
        Assert.Equal(Vector4.One, camera.cachedCamera.Background);
    }

    [Fact]
    public void It_snows_as_before_where_the_camera_leaps_to()
    {
        var snow = Air.of(Air.snow, false);
        snow.SetParent(camera.Object, false);
        snow.Active = true;
        snow.GetAllBelow(camera.AdditionalEffects);
        scene.steps(2);
        var before = flakes();
        target.Position = new(2000, -1500, 0);
        camera.reset(scene.addHero(0, 0));
        Assert.NotEmpty(before);
        Assert.Equal(before, flakes(), (a, b) => Vector3.Distance(a, b) < 0.01f);

        Vector3[] flakes()
        {
            var picture = new Batch();
            picture.Begin();
            camera.AdditionalEffects[0].Draw(picture);
            return [.. picture.Corners.ToArray().Select(corner => corner.Place - camera.Object.Position)];
        }
    }
}
