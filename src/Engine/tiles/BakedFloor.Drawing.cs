namespace Engine;

/// <summary>How its pictures are laid out in the world.</summary>
public sealed partial class BakedFloor
{
    /// <summary>Patches of unequal width meet between two pixels of the screen, and what lies behind would shine through.</summary>
    const float Overlap = 0.5f;

    /// <summary>How far the land below goes along with the camera: 1 would be the sky.</summary>
    public const float Farness = 0.35f;

    public override void Draw(Batch batch)
    {
        var look = Look.Cover(Color);
        foreach (var piece in shown)
        {
            foreach (var patch in piece.Cliffs)
                DrawPatch(batch, piece, FloorPart.Fronts, patch, CornerOf(piece, 0) + new Vector3(patch.X, -patch.Y, 0), Upright, look);
            foreach (var patch in piece.Fronts)
            {
                // The lowest two rows reach below the wall's foot.
                var foot = CornerOf(piece, 0) + new Vector3(patch.X, -patch.Y - Cell, 0);
                DrawPatch(batch, piece, FloorPart.Fronts, patch, foot - Upright * (Cell - 2), Upright, look);
            }
        }
        foreach (var piece in shown) DrawPatches(batch, piece, FloorPart.Roof, piece.RoofEdge, look);
    }

    void DrawFlat(Batch batch, in Look look)
    {
        if (Below?.Wrapped is { } below)
        {
            foreach (var piece in shown)
                foreach (var patch in piece.Below) DrawLandBelow(batch, below, CornerOf(piece, 0) + new Vector3(patch.X, -patch.Y, 0), patch.Width + Overlap,
                    patch.Height + Overlap, look);
            DrawLandAround(batch, below, look);
        }
        foreach (var piece in shown) DrawPatches(batch, piece, FloorPart.Ground, piece.Ground, look);
        foreach (var piece in shown) DrawPatches(batch, piece, FloorPart.Roof, piece.Roof, look);
    }

    /// <summary>Where the ground fades into the land below, which must have been drawn.</summary>
    void DrawBrinks(Batch batch, in Look look)
    {
        foreach (var piece in shown)
            foreach (var patch in piece.Brinks) // one above another they only touch, or what is half clear would be seen twice
                batch.Draw(piece.Pictures[(int)FloorPart.Ground], patch.X + 1, patch.Y + 1, patch.Width + Overlap, patch.Height,
                    CornerOf(piece, 0) + new Vector3(patch.X, -patch.Y, 0), Vector3.UnitX * (patch.Width + Overlap), -Vector3.UnitY * patch.Height, look);
    }

    /// <summary>
    /// Under everything that lies on the floor, but not among what covers all behind it and is never coloured: the brinks, and while the floor is tinted,
    /// all of it that is flat.
    /// </summary>
    sealed class FlatRenderer(BakedFloor floor) : Renderer
    {
        protected override void OnCreate() => (Layer, Order) = (SortingLayer.Floor, -1);

        public override void Draw(Batch batch)
        {
            if (!floor.IsShown) return;
            var look = Look.Cover(floor.Color);
            if (floor.Color != Vector4.One) floor.DrawFlat(batch, look);
            floor.DrawBrinks(batch, look);
        }
    }

    Vector3 CornerOf(FloorPiece piece, float height) => Object.Position + new Vector3(piece.X * Area, (piece.Y + 1) * Area, -height);

    void DrawPatches(Batch batch, FloorPiece piece, FloorPart part, List<FloorPiece.Patch> patches, in Look look)
    {
        var corner = CornerOf(piece, part == FloorPart.Roof ? RoofHeight : 0);
        foreach (var patch in patches) DrawPatch(batch, piece, part, patch, corner + new Vector3(patch.X, -patch.Y, 0), -Vector3.UnitY, look);
    }

    static void DrawPatch(Batch batch, FloorPiece piece, FloorPart part, FloorPiece.Patch patch, Vector3 corner, Vector3 down, in Look look)
    {
        float width = patch.Width + Overlap, height = patch.Height + Overlap;
        batch.Draw(piece.Pictures[(int)part], patch.X + 1, patch.Y + 1, width, height, corner, Vector3.UnitX * width, down * height, look);
    }

    /// <summary>Cut wherever the picture below meets itself again.</summary>
    void DrawLandBelow(Batch batch, Sprite below, Vector3 corner, float width, float height, in Look look)
    {
        int left = Fine(corner.X - eye.X * Farness), top = Fine(eye.Y * Farness - corner.Y), across = Fine(below.Width), along = Fine(below.Height);
        for (int y = 0, high, v; y < Fine(height); y += high)
        {
            high = Math.Min(along - (v = Wrap(top + y, along)), Fine(height) - y);
            for (int x = 0, wide, u; x < Fine(width); x += wide)
            {
                wide = Math.Min(across - (u = Wrap(left + x, across)), Fine(width) - x);
                batch.Draw(below.Page, below.U + u / 16f, below.V + v / 16f, wide / 16f, high / 16f, corner + new Vector3(x, -y, 0) / 16,
                    Vector3.UnitX * (wide / 16f), -Vector3.UnitY * (high / 16f), look);
            }
        }

        static int Fine(float units) => (int)MathF.Round(units * 16); // as fine as texels are counted
        static int Wrap(int at, int size) => (at % size + size) % size;
    }

    /// <summary>Whatever the camera sees beside the floor's last areas.</summary>
    void DrawLandAround(Batch batch, Sprite below, in Look look)
    {
        var (left, bottom, right, top) = seen;
        float first = MathF.Max(left, Areas.Left * Area), end = MathF.Min(right, Areas.Right * Area);
        DrawStrip(left, top, first, bottom, look);
        DrawStrip(end, top, right, bottom, look);
        DrawStrip(first, top, end, MathF.Max(bottom, Areas.Top * Area), look);
        DrawStrip(first, MathF.Min(top, Areas.Bottom * Area), end, bottom, look);

        void DrawStrip(float left, float top, float right, float bottom, in Look look)
        {
            if (left < right && bottom < top) DrawLandBelow(batch, below, Object.Position + new Vector3(left, top, 0), right - left, top - bottom, look);
        }
    }
}
