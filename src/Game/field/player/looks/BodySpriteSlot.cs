namespace app;

/// <summary>The pictures of a body. Its parts bear these names.</summary>
public enum BodySpriteSlot { Head, Eye, Hair, Body, LegF, LegB, ArmFU, ArmFD, ArmBU, ArmBD, Weapon, Helm, Shield, Arrow }
