namespace app;

/// <summary>What happens. Common sounds are those of the game, the others the bullet's own.</summary>
public enum ExecuterAction { PlayParticle, StopParticle, PlaySpriteAnimation, Activate, CommonSE, SE }
