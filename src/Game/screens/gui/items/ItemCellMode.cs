namespace app.gui;

/// <summary>Which price a cell shows below it.</summary>
public enum ItemCellMode
{
    Buy, Sell, Forge,
}
