namespace app;

public enum ExecuterAction { PlayParticle, StopParticle, PlaySpriteAnimation, Activate, CommonSE }
