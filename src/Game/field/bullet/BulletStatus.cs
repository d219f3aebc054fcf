namespace app;

/// <summary>What has happened to a bullet in this life.</summary>
[Flags]
public enum BulletStatus { None = 0, DamageHit = 1, WallHit = 2 }
