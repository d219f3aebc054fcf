namespace app;

/// <summary>Swings the flail's ball out, round the fist and back, so many turns in so many frames.</summary>
public class FlailSwingAction(float frames = 48, float turns = 1.2f, float haste = 2) : BulletAction
{
    const float Radius = 96, StartTurn = MathF.PI / 8;

    float timer, baseAngle, turnSign;

    public override void start()
    {
        base.start();
        var owner = bullet.owner ?? bullet;
        turnSign = owner.isFlip ? 1 : -1;
        var scale = bullet.Object.LocalScale; // the trail is drawn for a ball that goes clockwise
        bullet.Object.LocalScale = scale with { Y = MathF.Abs(scale.Y) * -turnSign };
        (timer, baseAngle) = (0, owner.moveDirection - turnSign * StartTurn);
    }

    public override void update()
    {
        timer += getDeltaTime();
        float share = timer / frames, angle = baseAngle + turnSign * share * MathF.Tau * turns;
        float reach = Math.Min(haste * MathF.Sin(MathF.PI * share), 1), blend = Math.Clamp(1 - MathF.Cos(reach * MathF.PI / 2), 0, 1);
        var way = Vector3.Lerp(VectorMath.unit(baseAngle) * reach, VectorMath.unit(angle), blend) * Radius;
        bullet.position = BulletChain.fistOf(bullet) + way;
        bullet.cachedCollisionController?.scale = new(MathUtil.length(way) / Radius, 1); // what hits along the chain ends at his fist, and not behind him
        bullet.rotationZ = angle;
        bullet.moveDirection = MathUtil.wrapAngle(angle); // whoever falls to it looks the way he is thrown
        isFinished = share >= 1;
    }
}
