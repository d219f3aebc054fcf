/// <summary>A loose piece of a figure and the point it turns about, from its upper left corner.</summary>
public sealed record Piece(SKBitmap Picture, float PivotX, float PivotY);
