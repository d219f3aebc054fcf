namespace app;

/// <summary>Entries of one group rest together.</summary>
public enum ThinkGroup { Group0, Group1, Group2, Group3, Group4, Group5, Max }
