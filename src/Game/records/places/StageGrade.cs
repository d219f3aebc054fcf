namespace app;

public enum StageGrade : byte { VeryLow, Low, Mid, High, VeryHigh }
