namespace Engine;

public enum FillKind { None, FromLeft, FromRight, FromBottom, FromTop, Clockwise }
