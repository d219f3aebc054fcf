/// <summary>What the world hands over to be drawn, without a window.</summary>
public class PictureTests
{
    /// <summary>
    /// Has to stand before scene: fields are set in order, and the scene goes into the world that
    /// is present when it is made.
    /// </summary>
    readonly World world = new();
    readonly Batch batch = new();
    readonly SceneObject scene = new("scene") { Active = true };
    readonly Camera camera;

    public PictureTests() =>
        camera = new SceneObject("camera", scene) { LocalPosition = new(0, -200, -350), LocalEuler = new(Camera.FieldTilt, 0, 0) }.Add<Camera>();

    /// <summary>A square of its own tint, by which the order of drawing can be read.</summary>
    SpriteRenderer Put(int tint, float y, float z = 0, int order = 0, SceneObject? parent = null) =>
        new SceneObject($"{tint}", parent ?? scene) { LocalPosition = new(0, y, z) }
            .Add(new SpriteRenderer { Sprite = Shapes.Dot, Order = order, Color = new(tint / 255f, 0, 0, 1) });

    /// <summary>
    /// Gives the tints in the order of drawing. A picture has four corners, so the first of picture
    /// i is at i * 4, and the lowest byte of its tint is the red that Put has set.
    /// </summary>
    string Drawn()
    {
        batch.Begin();
        world.Renderers.Draw(batch, camera.View);
        return string.Join(" ", Enumerable.Range(0, batch.Count).Select(i => batch.Corners[i * 4].Look.Tint & 255));
    }

    [Fact]
    public void Pictures_sort_by_order_then_from_far_to_near_and_a_figure_sorts_as_one_by_its_foot()
    {
        // Its parts sort at its own Y of 20, wherever they are themselves: after 3 at 30 and
        // before 6 at 10. Among themselves 4 comes before 5, because 5 has the higher Order.
        var figure = new SceneObject("figure", scene) { LocalPosition = new(0, 20, 0) };
        figure.Add<SortingGroup>();
        Put(5, -15, order: 1, parent: figure);
        Put(4, 60, parent: figure);
        // The layer counts before the group, so this part leaves its figure and is drawn last.
        Put(9, 0, parent: figure).Layer = SortingLayer.UI;
        Put(3, 30);
        Put(6, 10);
        Put(7, 0, -40); // who jumps keeps his row
        var leaper = new SceneObject("leaper", scene) { LocalPosition = new(0, 50, 0) };
        // Ground replaces the leaper's own Y of 50 for sorting: with -5 he comes after the 7 at 0
        // and before the 8 at -10.
        leaper.Add(new SortingGroup { Ground = static () => new(0, -5, 0) });
        Put(7, 0, parent: leaper);
        Put(8, -10);
        var front = Put(1, -50, order: -1);
        Assert.Equal("1 3 4 5 6 7 7 8 9", Drawn());

        // Now the figure is nearer than 8, so 4 and 5 move behind it together; 9 stays last
        // because of its layer.
        figure.Position = new(0, -100, 0);
        front.Object.Active = false;
        Assert.Equal("3 6 7 7 8 4 5 9", Drawn());
        front.Object.Active = true;
        figure.Destroy();
        world.Step();
        Assert.Equal("1 3 6 7 7 8", Drawn());
    }

    [Fact]
    public void Those_who_stand_level_keep_their_order_whatever_else_goes_and_thousands_are_drawn()
    {
        Put(1, 0);
        var between = Put(2, 0);
        Put(3, 0);
        Assert.Equal("1 2 3", Drawn());
        between.Object.Active = false;
        // A drawing while it is hidden, so that the order is really made without it; on its return
        // it must not end up behind 3.
        Drawn();
        between.Object.Active = true;
        Assert.Equal("1 2 3", Drawn());

        for (int i = 0; i < 20000; i++) Put(9, 0);
        Drawn();
        Assert.Equal(20003, batch.Count);
        Assert.Equal(9u, batch.Corners[^1].Look.Tint & 255);
    }

    [Fact]
    public void What_is_out_of_view_costs_nothing_and_what_reaches_into_it_is_drawn()
    {
        Put(1, 5000);
        var beam = Put(2, 0);
        // The dot's place is out of view and stays there. Only the width of 400 reaches into the
        // picture, so the extent has to be tested and not the place alone.
        beam.Object.Position = new(-400, 0, 0);
        Assert.Equal("", Drawn());
        beam.Size = new(400, 8);
        Assert.Equal("2", Drawn());
    }

    /// <summary>
    /// Fails in DrawSolid if it is solid and otherwise in Draw, so that both ways of drawing are
    /// tried.
    /// </summary>
    sealed class Broken : Renderer, ISolid
    {
        public bool IsSolid { get; init; }

        public void DrawSolid(Batch batch, in View view)
        {
            if (IsSolid) throw new InvalidOperationException("no floor");
        }

        public override void Draw(Batch batch) => throw new InvalidOperationException("no picture");
    }

    [Fact]
    public void A_tree_goes_on_swaying_when_the_game_has_run_for_an_hour()
    {
        var tree = Put(1, 0);
        (tree.Sway, tree.SwayCycle) = (2, 1.2f);
        // One huge step brings the clock close to an hour, where a time kept in a float has become
        // coarse.
        world.Step(3599.9f);
        float before = place(), farthest = 0;
        for (int i = 0; i < 12; i++, before = place())
        {
            world.Step();
            farthest = MathF.Max(farthest, MathF.Abs(place() - before));
        }
        // The largest of twelve moves is taken, because a sway hardly moves near its turning
        // points. Below 0.01 the tree would stand still, above 0.2 it would jerk.
        Assert.InRange(farthest, 0.01f, 0.2f);

        float place()
        {
            Drawn();
            return batch.Corners[0].Place.X;
        }
    }

    [Fact]
    public void What_fails_to_draw_is_named_once_and_the_rest_is_shown()
    {
        Put(1, 10);
        new SceneObject("broken", scene).Add<Broken>();
        new SceneObject("torn", scene).Add(new Broken { IsSolid = true });
        Put(2, -10);
        world.Renderers.DrawSolid(batch, camera.View);
        Assert.Equal("1 2", Drawn());
        Assert.Equal("1 2", Drawn());
        // Solid ones are drawn first, so torn comes first. Draw ran twice, yet broken is named
        // once.
        Assert.Equal(["torn.Broken", "broken.Broken"], LoggedErrors.Take().Select(line => line.Text.Split(' ')[0]));
    }

    [Fact]
    public void A_point_of_the_ground_is_found_again_through_its_pixel_also_on_a_map_that_lies_flat()
    {
        Assert.Equal(new Vector2(640, 360), camera.ToScreen(default), new Near(5));
        Assert.Equal(new Vector3(70, 30, 0), Found(new(70, 30, 0)), new Near(0.1f));
        // Y on the screen grows upwards: what lies farther away on the ground is higher.
        Assert.True(camera.ToScreen(new(0, 30, 0)).Y > camera.ToScreen(default).Y);

        camera.Object.Position = new(0, 500, -256);
        camera.Object.LocalEuler = new(60, 0, 0);
        // With Rise along Y the ground is the plane of X and Z, so the points below have a Y of 0
        // and their depth in Z.
        camera.Rise = Vector3.UnitY;
        Assert.Equal(new Vector3(70, 0, 30), Found(new(70, 0, 30)), new Near(0.1f));
        Assert.True(camera.ToScreen(new(0, 0, 60)).Y > camera.ToScreen(new(0, 0, 30)).Y);

        // Dividing by half of 1280 by 720 and taking away one turns pixels into -1 to 1, with 0 in
        // the middle, which is what OnGround takes.
        Vector3 Found(Vector3 point) => camera.View.OnGround(camera.ToScreen(point) / new Vector2(640, 360) - Vector2.One);
    }

    [Fact]
    public void Textures_come_and_go_as_pictures_need_them()
    {
        int pages = batch.Pages.Count;
        var sprites = Enumerable.Range(0, pages * 3).Select(i => new Sprite($"{i}", new Texture($"{i}", 1500, 1500, []), 0, 0, 10, 10, 0, 0)).ToArray();
        // Draws the given sprites as one picture and gives the number of uploads it took. On the
        // way it checks that no two of these large textures share a page.
        int Uploads(params IEnumerable<int> used)
        {
            batch.Begin();
            batch.Pages.Uploads.Clear();
            foreach (int i in used) batch.Draw(sprites[i], default, Look.Plain);
            Assert.Equal(used.Count(), Enumerable.Range(0, batch.Count).Select(i => batch.Corners[i * 4].Page).Distinct().Count());
            return batch.Pages.Uploads.Count;
        }
        Assert.Equal(pages - 1, Uploads(Enumerable.Range(0, pages - 1)));
        Assert.Equal(0, Uploads(Enumerable.Range(0, pages - 1)));
        // Sprite 0 still has its page. Of the two new ones, one gets the free page and the other
        // replaces a texture that this picture doesn't use.
        Assert.Equal(2, Uploads(0, pages, pages + 1)); // the last takes the place of one that is not in use
        Assert.Equal(pages, batch.Pages.Count);
        // 0 was in use and has stayed; 1 had lost its page and needs the one upload.
        Assert.Equal(1, Uploads(0, 1));
        Uploads(Enumerable.Range(pages, pages + 2)); // one picture that needs more than there is room for
        // Pages used by the current picture can't be given away, so their number has to grow.
        Assert.Equal(pages + 2, batch.Pages.Count);
    }

    [Fact]
    public void A_full_scene_is_stepped_and_drawn_without_allocating()
    {
        var spray = new ParticleSettings { Loops = true, Rate = 1, Life = (10, 30), Outward = 1, Gravity = 0.1f, Bounce = 0.5f };
        for (int i = 0; i < 100; i++)
        {
            var figure = new SceneObject("figure", scene) { LocalPosition = new(i % 10 * 20 - 100, i * 2 - 100, 0), LocalEuler = new(Camera.FieldTilt, 0, 0) };
            figure.Add<SortingGroup>();
            for (int part = 0; part < 14; part++) Put(part, part, order: part % 5, parent: figure).Hue = 0.3f;
        }
        for (int i = 0; i < 40; i++) new SceneObject("spray", scene) { LocalPosition = new(i * 5 - 100, 0, 0) }.Add(new ParticleSystem { Settings = spray });
        new SceneObject("trail", scene).Add(new TrailRenderer());

        long Draw(int pictures)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < pictures; i++)
            {
                world.Step();
                batch.Begin();
                world.Lighting.Draw(batch, camera.View, 1);
                world.Renderers.DrawSolid(batch, camera.View);
                world.Renderers.Draw(batch, camera.View);
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // Warms up for longer than the longest Life of 30, so that lists and buffers have reached
        // their size before anything is counted.
        Draw(100);
        // 100 figures of 14 parts are 1400. A spray makes one particle a step that lives at least
        // 10 steps, so 40 sprays add more than 400.
        Assert.True(batch.Count > 1400 + 40 * 10);
        Assert.Equal(0, Draw(60));
    }

    [Fact]
    public void A_flame_that_is_carried_flickers_no_faster_than_one_that_stands()
    {
        var lamp = new SceneObject("lamp", scene).Add(new Lamp { Flickers = true });
        float last = lamp.PowerAt(0);
        for (int i = 1; i < 120; i++)
        {
            // The lamp moves 2 a frame. If its place took part in the flicker, the power would
            // race along with it and break the limit of 0.035 a frame.
            lamp.Object.LocalPosition = new(i * 2, 0, 0);
            float now = lamp.PowerAt(i / 60f);
            Assert.InRange(MathF.Abs(now - last), 0, 0.035f);
            last = now;
        }
    }

    sealed class Near(float reach) : IEqualityComparer<Vector2>, IEqualityComparer<Vector3>
    {
        public bool Equals(Vector2 a, Vector2 b) => Vector2.Distance(a, b) <= reach;
        public bool Equals(Vector3 a, Vector3 b) => Vector3.Distance(a, b) <= reach;
        /// <summary>
        /// Points that count as equal must have equal hashes, and nearness can't be hashed, so the
        /// hash is the same for all.
        /// </summary>
        public int GetHashCode(Vector2 _) => 0;
        public int GetHashCode(Vector3 _) => 0;
    }
}
