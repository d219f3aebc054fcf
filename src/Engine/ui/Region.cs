namespace Engine;

/// <summary>
/// A part of a window, such as a list, a panel or a row of buttons. The keys stay in it as long as something lies that way, and leave it only for what
/// stands straight beside, above or below its rectangle. A control outside of all regions finds whatever is nearest.
/// </summary>
public sealed class Region : Component
{
    /// <summary>What all in it tells of, such as the thing that has these effects: the keys come back to that, whatever lies nearer.</summary>
    public SceneObject? About { get; set; }

    /// <summary>Where the keys come in, if not at the nearest control, such as the tab of the open page.</summary>
    public SceneObject? Entry { get; set; }

    /// <summary>The keys come back to it from a button outside of all regions.</summary>
    public SceneObject? LastLit { get; internal set; }

    /// <summary>What tells of a thing leads to nothing but that, and to a button beside or below.</summary>
    internal bool LeadsTo(Region? next, Vector2 way) => About == null || next == this || (next == null ? way.Y <= 0 : next == Of(About));

    public static Region? Of(SceneObject element) => element.GetAbove<Region>();
}
