/*
 * Moves a drop through its stages, called from OnUpdate once per frame. launch sets the speeds on
 * the first update; bounce then hops it until it is collected, flies to the hero or has landed
 * four times. Once isHoming is set, follow moves it towards the hero even if he leaves the range
 * again. After collection rise lifts it and hands over to the fade. The stages share timer, so
 * each change to a timed stage has to start it from 0.
 */
namespace app;

/// <summary>How it hops, flies and rises, in units a frame of the player's time.</summary>
public abstract partial class DropItem
{
    /// <summary>
    /// A start at 2 climbs about 13 units and one at 4 about 53 (speed squared over twice the
    /// gravity). Each landing keeps 0.7 of the speed and so about half of the height.
    /// </summary>
    const float Gravity = 0.15f, BounceBack = 0.7f, LeastUp = 2, MostUp = 4, MostAside = 0.9f, Spin = 10;
    const int Landings = 4;

    const float RestFrames = 300, RiseFrames = 6, Height = 32;
    const float Acceleration = 0.5f, TopSpeed = 32, Behind = 40;

    // Within 16 units, about 90 and 160.
    const float TouchSQ = 256, PassSQ = 8192, AttractSQ = 25600;

    /// <summary>
    /// Speed upwards, negative while it falls. bounceY is the height in the hop and groundY the
    /// height at which it lands.
    /// </summary>
    protected float upSpeed;
    float sideSpeed, spinAngle, groundY, bounceY, homingSpeed;
    int bounceCount;
    bool isHoming;
    Vector3 collectPosition;

    /// <summary>Nobody is near where there is nobody.</summary>
    protected float playerDistanceSQ =>
        GameManager.Instance?.primaryPlayer is { } hero ? VectorMath.distanceSQ(hero.position, Object.Position) : float.PositiveInfinity;

    bool inAttractRange => playerDistanceSQ < AttractSQ;

    /// <summary>
    /// Needs isAttracted to be final, so it runs on the first update. What waits for the hero hops
    /// straight up; the rest drifts aside. The starting height counts as the ground.
    /// </summary>
    void launch()
    {
        upSpeed = RandomUtil.range(RandomUtil.shared, LeastUp, MostUp);
        sideSpeed = isAttracted ? RandomUtil.range(RandomUtil.shared, -MostAside, MostAside) : 0;
        groundY = bounceY = Object.Position.Y;
        (bounceCount, isHoming, homingSpeed) = (0, false, 0);
    }

    void bounce(float frames)
    {
        if (isSpinning) spinAngle += (sideSpeed > 0 ? Spin : -Spin) * frames;
        Body.LocalEuler = new(GameConstants.viewTiltDegrees, 0, spinAngle);
        // Before its second landing, or the first for what waits, it can't be taken, so that it is
        // seen to fall. When it is collected or flies, the hop must not write its position as
        // well, hence the return.
        if (bounceCount >= (isAttracted ? 2 : 1) && (tryCollect() || follow(frames))) return;
        isHoming |= isAttracted && inAttractRange;
        fall(frames);
        Object.Position = new(Object.Position.X + sideSpeed * frames, bounceY, Object.Position.Z);
        placeShadow(bounceY - groundY);
    }

    void fall(float frames)
    {
        bounceY += upSpeed * frames;
        upSpeed -= Gravity * frames;
        // Tests the landing only on the way down, or the start from the ground would count as one.
        if (upSpeed >= 0 || bounceY > groundY) return;
        // With four landings it springs up three times after the first fall, and the fourth ends
        // the glitter and begins the rest.
        if (++bounceCount == Landings)
        {
            Particle?.Stop();
            stage = Stage.Rest;
            return;
        }
        bounceY = groundY;
        upSpeed *= -BounceBack;
        SEManager.Instance?.RequestSE(SE.tap);
    }

    /// <summary>Flies, if it had noticed the hero before.</summary>
    bool follow(float frames)
    {
        if (isHoming)
        {
            moveToPlayer(frames);
            return true;
        }
        // Only notes that the hero is near; the flight itself begins with the next call.
        isHoming = isAttracted && inAttractRange;
        return false;
    }

    /// <summary>What he has no room for comes along behind him until he has: it would hide him otherwise.</summary>
    void moveToPlayer(float frames)
    {
        if (GameManager.Instance?.primaryPlayer is not { } hero) return;
        // Gains 0.5 a frame and so reaches the top speed of 32 after 64 frames.
        homingSpeed += Acceleration * frames;
        var way = hero.position - Object.Position;
        // When refused, it stops 40 units short of him; nearer than that, left is negative and it
        // stays where it is.
        float left = MathUtil.length(way) - (isRefused ? Behind : 0);
        // The step is never longer than the way left, so it can't shoot past him. The small limit
        // also keeps Normalize from a vector of length zero.
        if (left > 1e-5f) Object.Position += Vector3.Normalize(way) * Math.Min(Math.Min(homingSpeed, TopSpeed) * frames, left);
        placeShadow(0);
    }

    /// <summary>
    /// Climbs 32 units in 6 frames from where it was taken, for example 16 after 3 frames. The
    /// shadow is lowered by the same height and so stays on the ground.
    /// </summary>
    void rise(float frames)
    {
        timer += frames;
        float height = Height * Math.Min(timer / RiseFrames, 1);
        Object.Position = collectPosition + new Vector3(0, height, 0);
        placeShadow(height);
        if (timer >= RiseFrames) (timer, stage) = (0, Stage.Fade);
    }

    /// <summary>The shadow shows where it will land.</summary>
    void placeShadow(float height) => Shadow.Object.LocalPosition = new(0, -height, 0);
}
