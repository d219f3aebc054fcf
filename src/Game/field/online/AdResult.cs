namespace app;

/// <summary>How an advert ended. A skipped one counts as seen.</summary>
public enum AdResult { Pending = 0, Done = 1, NotShown = 2 }
