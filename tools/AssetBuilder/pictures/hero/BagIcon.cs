/// <summary>Things as they lie in the bag: drawn anew, turned, as large as they fit into 32 x 32.</summary>
public static class BagIcon
{
    const int Room = 144, Middle = Room / 2;

    public static void Add(SheetMaker sheet, string name, Action<Sketch> draw, float turn = 0, Func<SKBitmap, SKBitmap>? dye = null)
    {
        using var seen = Draw(draw, Room, Middle, Middle, turn, 1);
        var box = SheetMaker.Trim(seen);
        float size = Math.Min(1.8f, 30f / Math.Max(box.Width, box.Height));
        var icon = Draw(draw, 32, 16 - (box.MidX - Middle) * size, 16 - (box.MidY - Middle) * size, turn, size);
        sheet.Add(name, dye?.Invoke(icon) ?? icon, 16, 16);
    }

    static SKBitmap Draw(Action<Sketch> draw, int room, float x, float y, float turn, float size)
    {
        var s = new Sketch(room, room, originX: x, originY: y).Turn(turn, 0, 0, size, size);
        draw(s);
        return s.Finish();
    }
}
