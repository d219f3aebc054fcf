/*
 * Spreads the vector that start reads over 60 frames, by elapsed time. Each update adds only the
 * change since the last one, for height too, which rise works out; up is negative Z. At the end
 * exit sets Z to 0, since time can run out in mid-air.
 */
namespace app;

/// <summary>Slides the character the way that a blow has thrown it, bouncing as it goes.</summary>
public sealed class BounceAction : CharacterAction
{
    const float Frames = 60, Gravity = -0.75f, FirstSpeed = 6, Spring = 0.8f;
    float timer, velocity, bounceSpeed, height;
    Vector3 way;

    /// <summary>Slides only.</summary>
    public bool flat { get; init; }

    public override void start()
    {
        base.start();
        (timer, height) = (0, 0);
        velocity = bounceSpeed = FirstSpeed;
        way = character?.knockBackVec ?? default;
    }

    public override void update()
    {
        float before = timer;
        // Capped so that the shares add up to exactly one whole way.
        timer = Math.Min(timer + getDeltaTime(), Frames);
        if (timer >= Frames) isFinished = true;
        model.position += way * ((timer - before) / Frames) - new Vector3(0, 0, flat ? 0 : rise());
    }

    public override void exit() => model.position = model.position with { Z = 0 };

    float rise()
    {
        float before = height;
        height += velocity * getDeltaTime();
        velocity += Gravity * getDeltaTime();
        if (height < 0)
        {
            height = 0;
            // Each landing rebounds at four fifths of the last speed: 6, 4.8, 3.84.
            velocity = bounceSpeed *= Spring;
        }
        return height - before;
    }
}
