namespace app;

/// <summary>Where a blow throws its victim.</summary>
public enum EffectDirectionMode { Default, MoveDirection, TopOwner }
