namespace app.vfx;

/// <summary>The lists of small animations that show hits. Only a list by element has more than one entry.</summary>
public enum HitSprite { Plain = 0, Element = 2, Spark = 4 }
