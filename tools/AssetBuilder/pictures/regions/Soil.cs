/// <summary>What open ground is made of.</summary>
public enum Soil { Grass, Snow, Rock, Ash, Sand, Slabs, Mud, Gems, Moss }
