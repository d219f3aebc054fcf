namespace app.debug;

/// <summary>Where to meet somebody who goes on as he has begun, straight on or in a circle.</summary>
sealed class RunAim(Player hero)
{
    const int Step = 6, Farthest = 360;
    const float Fast = 1.5f, HeroSpeed = 1.8f;

    GameModel? target;
    Vector2 place, speed;

    public Vector3 interceptPoint(GameModel other)
    {
        var now = other.position.AsVector2();
        var (before, moved) = (speed, now - place);
        bool isKnown = other == target;
        (target, place, speed) = (other, now, moved);
        if (!isKnown || moved.Length() < Fast || before.Length() < Fast || moved.Length() > 3 * before.Length()) return other.position;
        float turn = MathUtil.wrapAngle(MathF.Atan2(moved.Y, moved.X) - MathF.Atan2(before.Y, before.X)), angle = MathF.Atan2(moved.Y, moved.X);
        for (int frames = 0; frames < Farthest; frames += Step, angle += turn * Step)
        {
            if (Vector2.Distance(now, hero.position.AsVector2()) <= HeroSpeed * frames) break;
            now += VectorMath.unit(angle + turn * Step / 2).AsVector2() * moved.Length() * Step;
        }
        return new(now, 0);
    }
}
