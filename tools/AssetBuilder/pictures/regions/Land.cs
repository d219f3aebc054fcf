/// <summary>What one looks down on where a region ends.</summary>
public enum Land { Treetops, Peaks, Cavern, Lava, Town, Mesas, Sea, Fires }
