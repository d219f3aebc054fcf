namespace app;

/// <summary>What all weapons of a kind share. The range is in cells; chests and shops hold the kind once its flag is set.</summary>
public sealed record WeaponParams(string name, float range, ProgressFlag unlockFlag, DamageType damageType);
