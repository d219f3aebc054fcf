namespace app.gui;

/// <summary>What one can do at a place of rest.</summary>
public enum CommonMenuButton
{
    Rest, Food, Warp, Sanctuary, Descend, Hammer,
}
