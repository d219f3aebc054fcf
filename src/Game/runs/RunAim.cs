namespace app.debug;

/// <summary>Where somebody will be who goes on as he has begun, straight on or in a circle.</summary>
sealed class RunAim(Player hero)
{
    const int Step = 6, Farthest = 360;
    const float Fast = 1.5f, HeroSpeed = 1.8f, Straight = 0.001f;

    GameModel? target;
    Vector2 place, speed;
    float turn;
    bool isFast;

    /// <summary>In every frame.</summary>
    public void watch(GameModel other)
    {
        var now = other.position.AsVector2();
        var (before, moved) = (speed, now - place);
        isFast = other == target && moved.Length() >= Fast && before.Length() >= Fast && moved.Length() <= 3 * before.Length();
        turn = isFast ? MathUtil.wrapAngle(MathUtil.angle(moved.X, moved.Y) - MathUtil.angle(before.X, before.Y)) : 0;
        (target, place, speed) = (other, now, moved);
    }

    /// <summary>Whoever is slow counts as standing.</summary>
    public Vector3 placeIn(float frames)
    {
        if (!isFast) return new(place, 0);
        float half = turn * frames / 2, chord = MathF.Abs(half) < Straight ? 1 : MathF.Sin(half) / half;
        return new Vector3(place, 0) + VectorMath.unit(MathUtil.angle(speed.X, speed.Y) + half) * (speed.Length() * frames * chord);
    }

    /// <summary>Where the hero can be as soon as the other one.</summary>
    public Vector3 interceptPoint()
    {
        int frames = 0;
        while (frames < Farthest && VectorMath.distance2D(placeIn(frames), hero.position) > HeroSpeed * frames) frames += Step;
        return placeIn(frames);
    }
}
