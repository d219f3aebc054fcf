/*
 * Checks a LongList that keeps only the rows near its view. Each test gets a fresh list of 500
 * rows from the constructor, then scrolls, selects or shortens it, steps the world and reads the
 * result. Row i lies in line i / 3, and lines are 20 apart.
 */
using app.gui;

/// <summary>500 rows, three columns of cells of 20 in a view that is 100 high.</summary>
public class LongListTests
{
    readonly World world = new();
    readonly LongList list;

    public LongListTests()
    {
        var canvas = Widgets.canvas("canvas");
        canvas.Active = true;
        // The callback writes the row's number into its name, by which the tests recognise it.
        list = Widgets.longList(canvas, Grid.topLeft(0, 0, 100, 104), static () => Widgets.listRow(18, 18), (row, i) => row.Object.Name = $"{i}", new(20), 3, 0);
        list.show(500);
        step();
    }

    [Fact]
    public void Only_what_is_in_sight_is_there()
    {
        Assert.Equal(Enumerable.Range(0, 21), rows()); // five lines, and a little more for the keys
        list.View.Offset = new(0, 100 * 20 * Grid.Pixel); // the hundredth line, as if by the wheel
        step();
        Assert.Equal(Enumerable.Range(297, 24), rows());
    }

    [Fact]
    public void The_chosen_row_is_never_lost()
    {
        AppInput.select(list.find(4)!.Object, true);
        list.View.Offset = new(0, 100 * 20 * Grid.Pixel);
        step();
        Assert.Equal("4", AppInput.currentSelected?.Name);
        list.show(3); // what was chosen is gone: the last one takes its place
        step();
        Assert.Equal("2", AppInput.currentSelected?.Name);
        Assert.Equal([0, 1, 2], rows());
    }

    [Fact]
    public void Keys_go_down_all_of_it()
    {
        AppInput.select(list.find(1)!.Object, true);
        for (int i = 0; i < 40; i++)
        {
            world.Devices.PlayMove(-Vector2.UnitY, 1);
            step();
            step();
        }
        Assert.Equal(("121", 41 * 20 - 100), (AppInput.currentSelected?.Name, (int)MathF.Round(list.View.Offset.Y / Grid.Pixel))); // with what is below each row
    }

    [Fact]
    public void The_wheel_turns_it_also_where_the_mouse_lies_between_two_rows()
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        list.find(0)!.Object.Get<Rect>()!.GetCorners(corners);
        // One below the lower left corner of row 0, in the gap that rows of 18 leave in cells of
        // 20.
        world.Devices.PointAt(corners[0] + new Vector2(5, -1));
        world.Devices.Turn(-Vector2.UnitY);
        step();
        Assert.True(list.View.Offset.Y > 0);
    }

    [Fact]
    public void A_key_brings_the_chosen_row_back_from_where_the_wheel_has_left_it()
    {
        AppInput.select(list.find(4)!.Object, true);
        list.View.Offset = new(0, 100 * 20 * Grid.Pixel);
        step();
        world.Devices.PlayMove(Vector2.UnitY, 1);
        step();
        Assert.Equal(("4", 20 * Grid.Pixel), (AppInput.currentSelected?.Name, MathF.Round(list.View.Offset.Y, 3)));
    }

    /// <summary>
    /// Inactive children are not counted, and sorting makes the order of the children irrelevant.
    /// </summary>
    int[] rows() => [.. list.View.Content.Object.Children.ToArray().Where(row => row.Active).Select(row => int.Parse(row.Name)).Order()];

    void step() => world.Step();
}
