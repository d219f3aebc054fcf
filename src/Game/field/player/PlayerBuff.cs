namespace app;

/// <summary>Strengthens one sort of attack by a share while its timer runs.</summary>
public readonly record struct PlayerBuff(PlayerBuffKind kind, float timer, float value);
