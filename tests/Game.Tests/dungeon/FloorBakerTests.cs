public class FloorBakerTests
{
    const int Side = FloorBaker.Area;
    readonly uint[] ground = new uint[Side * Side], roof = new uint[Side * Side], fronts = new uint[Side * Side];
    readonly RegionPaintings paintings = new(Assets.Get(RegionSprites.grassland));

    /// <summary>A room of 12 x 12 cells in a wall, and a pit that begins in it and ends in the area below.</summary>
    static FloorKind room(int x, int y) =>
        x is 6 or 7 && y is > -5 and < 5 ? FloorKind.Pit : x is > 1 and < 14 && y is > 1 and < 14 ? FloorKind.Field : FloorKind.Wall;

    [Fact]
    public void Every_region_bakes_a_closed_floor_whose_roofs_leave_the_room_open()
    {
        foreach (var sheet in RegionSprites.all)
        {
            var baker = new FloorBaker(new RegionPaintings(Assets.Get(sheet)), room);
            baker.paintGround(0, 0, ground);
            baker.paintRoof(0, 0, roof);
            baker.paintFronts(0, 0, fronts);
            for (int y = 32; y < 15 * 32; y++) Assert.DoesNotContain(ground[(y * Side + 9 * 32)..(y * Side + 15 * 32)], pixel => pixel >> 24 != 255);
            Assert.Equal(0u, ground[16 * Side + 16]); // behind the wall the land ends
            Assert.Equal(0u, roof[8 * 32 * Side + 10 * 32]);
            Assert.NotEqual(0u, roof[16 * Side + 16]);
            Assert.NotEqual(0u, fronts[(32 + 16) * Side + 5 * 32]); // the wall above the room
            Assert.Equal(0u, fronts[(14 * 32 + 16) * Side + 5 * 32]); // the one below it shows its back
        }
    }

    [Fact]
    public void A_region_without_its_sheet_is_one_line_in_the_log_and_still_a_floor()
    {
        var baker = new FloorBaker(new RegionPaintings(Assets.Get(new SheetId("nowhere"))), room);
        baker.paintGround(0, 0, ground);
        baker.paintRoof(0, 0, roof);
        baker.paintFronts(0, 0, fronts);
        Assert.Equal(255u, ground[8 * 32 * Side + 10 * 32] >> 24);
        Assert.Single(LoggedErrors.Take());
    }

    [Fact]
    public void A_pit_is_open_to_the_land_below_and_goes_on_across_the_border_of_two_areas()
    {
        new FloorBaker(paintings, room).paintGround(0, -1, ground);
        Assert.Equal(0u, ground[7 * 32]);
        Assert.Equal(0u, ground[40 * Side + 7 * 32]);
        Assert.Equal(255u, ground[8 * 32 + 16] >> 24);
    }

    [Fact]
    public void In_every_region_wall_tops_differ_from_the_ground_by_their_light()
    {
        foreach (var sheet in RegionSprites.all)
        {
            var region = new RegionPaintings(Assets.Get(sheet));
            float top = Enumerable.Range(0, 5).Average(i => light(region.clump(i, false)));
            foreach (var ground in new[] { region.field, region.way }) Assert.False(MathF.Abs(top - light(ground)) < 0.15f, $"{sheet.Name}: {top} on {light(ground)}");
        }

        static float light(Painting painting) => painting.pixels.Where(static pixel => pixel >> 24 > 127)
            .Average(static pixel => (0.2126f * (pixel & 255) + 0.7152f * (pixel >> 8 & 255) + 0.0722f * (pixel >> 16 & 255)) / 255);
    }

    [Fact]
    public void Baking_allocates_nothing()
    {
        var baker = new FloorBaker(paintings, room);
        void bake() { baker.paintGround(0, 0, ground); baker.paintRoof(0, 0, roof); baker.paintFronts(0, 0, fronts); }
        bake();
        long before = GC.GetAllocatedBytesForCurrentThread();
        bake();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
