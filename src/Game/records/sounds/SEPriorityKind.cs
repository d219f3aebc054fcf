namespace app;

/// <summary>Smaller numbers are more important.</summary>
public enum SEPriorityKind { System = 32, High = 64, Middle = 128, Low = 160 }
