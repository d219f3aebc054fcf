/// <summary>What grows or lies on the walls.</summary>
public enum Cover { Leaves, Snow, Rock, Slabs }
