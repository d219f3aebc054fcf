namespace app;

/// <summary>The mark over a character that is about to attack.</summary>
public enum NoticeType { Attack, Magic }
