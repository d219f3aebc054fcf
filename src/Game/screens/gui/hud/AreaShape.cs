namespace app.gui;

/// <summary>The pictures of rooms on the map, by their open sides before they are turned: left, right, top and bottom, or none.</summary>
public enum AreaShape { LRTB, RTB, RB, TB, B, N }
