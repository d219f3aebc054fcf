namespace Engine;

/// <summary>From back to front.</summary>
public enum SortingLayer { Floor, Wall, Shadow, Character, Effect, UI }
