namespace app;

/// <summary>Flies out toward its target instead of straight ahead.</summary>
public sealed class BoomerangSeekReturnAction(float time, float speed) : BoomerangReturnAction(time, speed)
{
    protected override float heading => bullet.targetModel != null ? bullet.targetDirection : base.heading;
}
