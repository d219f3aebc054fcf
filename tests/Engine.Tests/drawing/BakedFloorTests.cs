/// <summary>
/// Checks when a BakedFloor has its areas painted and how it then draws them. Drawing with a
/// camera's view starts the painting, which goes on in other threads, so Settle draws again and
/// again until IsPainting is false. Painter stands in for the real artwork and counts in Times how
/// often an area was painted; the tests read their answers from there and from the batch.
/// </summary>
public class BakedFloorTests
{
    /// <summary>Every area is plain ground, with a wall in its upper left corner; its colour tells how often it was painted.</summary>
    sealed class Painter : IFloorPainter
    {
        public readonly Dictionary<(int, int), uint> Times = [];

        public void Paint(FloorPart part, int areaX, int areaY, Span<uint> pixels)
        {
            uint times;
            // Paint is called for several parts of an area, but only Ground adds to the count, so
            // one painting counts once. The lock is needed because painting runs beside the test's
            // thread.
            lock (Times) times = Times[(areaX, areaY)] = Times.GetValueOrDefault((areaX, areaY)) + (part == FloorPart.Ground ? 1u : 0);
            pixels.Fill(part == FloorPart.Ground ? 0xFF000000 | times : 0);
            // The wall is 64 by 64 opaque pixels; rows lie BakedFloor.Area apart in the span.
            if (part == FloorPart.Roof) for (int y = 0; y < 64; y++) pixels.Slice(y * BakedFloor.Area, 64).Fill(uint.MaxValue);
        }
    }

    readonly Painter painter = new();
    readonly Batch batch = new();

    /// <summary>
    /// Creating a world makes it the present one, in which the scene objects of the tests then
    /// live.
    /// </summary>
    public BakedFloorTests() => _ = new World();

    /// <summary>Draws until nothing more is painted.</summary>
    async Task Settle(BakedFloor floor, Camera camera)
    {
        // At least one drawing has to come before the question, because only drawing finds out
        // which areas are needed.
        do
        {
            await Task.Delay(1);
            batch.Begin();
            floor.DrawSolid(batch, camera.View);
            floor.Draw(batch);
        }
        while (floor.IsPainting);
    }

    [Fact]
    public async Task Areas_are_painted_as_the_camera_nears_them_and_again_when_they_change()
    {
        var scene = new SceneObject("scene") { Active = true };
        var camera = new SceneObject("camera", scene) { LocalPosition = new(700, 100, -350), LocalEuler = new(Camera.FieldTilt, 0, 0) }.Add<Camera>();
        var floor = new SceneObject("floor", scene).Add(new BakedFloor { Painter = painter, Areas = (0, 0, 12, 12) });
        Assert.True(floor.IsReady); // as long as nobody looks

        await Settle(floor, camera);
        Assert.Contains((1, 0), painter.Times);
        Assert.DoesNotContain((8, 0), painter.Times);
        // Column -1 lies outside Areas and must not be painted, however near the camera is.
        Assert.DoesNotContain((-1, 0), painter.Times);

        floor.Repaint(1, 0);
        floor.Repaint(1, 0); // changed again while it is being painted
        floor.Repaint(8, 0); // nobody sees it
        await Settle(floor, camera);
        // Once at first sight and once for each of the two calls: the second one must not be lost
        // just because the area is already being painted.
        Assert.Equal(3u, painter.Times[(1, 0)]);
        Assert.DoesNotContain((8, 0), painter.Times);

        camera.Object.Position += new Vector3(3600, 0, 0);
        await Settle(floor, camera);
        Assert.Contains((8, 0), painter.Times);
        Assert.Equal(new Batch().Pages.Count, batch.Pages.Count); // pictures are used again
    }

    [Fact]
    public async Task A_floor_that_grows_dark_covers_nothing_that_lies_on_it()
    {
        var scene = new SceneObject("scene") { Active = true };
        var camera = new SceneObject("camera", scene) { LocalPosition = new(256, 100, -350), LocalEuler = new(Camera.FieldTilt, 0, 0) }.Add<Camera>();
        new SceneObject("mark", scene) { LocalPosition = new(256, 300, 0) }.Add(new SpriteRenderer { Sprite = Shapes.Dot, Layer = SortingLayer.Floor });
        var floor = new SceneObject("floor", scene).Add(new BakedFloor { Painter = painter, Areas = (0, 0, 1, 1) });
        await Settle(floor, camera);
        floor.Color = new(0.5f, 0.5f, 0.5f, 1);
        batch.Begin();
        // DrawSolid is left out here, so the darkened floor has to come through Draw. It must be
        // the first picture, with the mark, the only one that looks plain, after it.
        scene.World.Renderers.Draw(batch, camera.View);
        Assert.Contains(Look.Plain, batch.Corners.ToArray().Select(corner => corner.Look));
        Assert.NotEqual(Look.Plain, batch.Corners[0].Look);
    }

    [Fact]
    public async Task Whoever_jumps_to_the_last_area_just_when_it_is_painted_does_not_wait_for_another_one()
    {
        var scene = new SceneObject("scene") { Active = true };
        var camera = new SceneObject("camera", scene) { LocalPosition = new(1600, 100, -350), LocalEuler = new(Camera.FieldTilt, 0, 0) }.Add<Camera>();
        var floor = new SceneObject("floor", scene).Add(new BakedFloor { Painter = painter, Areas = (0, 0, 1, 1) });
        bool isBegun = false;
        for (; !isBegun; await Task.Delay(30)) // it comes near, but not into the picture
        {
            camera.Object.Position -= new Vector3(50, 0, 0);
            batch.Begin();
            floor.DrawSolid(batch, camera.View);
            lock (painter.Times) isBegun = painter.Times.ContainsKey((0, 0));
        }
        // Time for the painting that was seen to begin to end while nobody draws.
        await Task.Delay(200);

        camera.Object.Position = new(256, 100, -350);
        // DrawSolid may wait for an area that is in view. If it waited here for a painting that
        // never comes it would hang, so it runs in a task of its own and fails after a minute.
        await Task.Run(() => floor.DrawSolid(batch, camera.View)).WaitAsync(TimeSpan.FromMinutes(1));
        Assert.True(floor.IsReady);
    }
}
