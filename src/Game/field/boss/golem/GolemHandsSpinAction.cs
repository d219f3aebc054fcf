/*
 * Swings both hands round the hill on a circle that follows its body, so they go along when it
 * lunges. update raises the speed, adds it to the angle and draws each hand smoothly toward its
 * place on the circle. It never sets isFinished and runs in the background, so other actions set
 * how long the state lasts.
 */
namespace app;

/// <summary>Whirls both hands round the body, faster and faster, as long as the state lasts.</summary>
public sealed class GolemHandsSpinAction : GolemAction
{
    const float Radius = 80, Acceleration = 0.001f, TopSpeed = 0.2f, WhooshEvery = 4; // radians
    const float LooseFollow = 4, TightFollow = 2, TightenFrames = 20;

    readonly Vector3[] handVelocities = new Vector3[2];
    float spinSpeed, timer, angle, soundDistance;

    public GolemHandsSpinAction() => isBackground = true;

    public override void start()
    {
        base.start();
        spinSpeed = timer = angle = soundDistance = 0;
        Array.Clear(handVelocities);
    }

    public override void update()
    {
        float frames = getDeltaTime();
        // Top speed comes after 200 frames; a full turn then takes about 31.
        spinSpeed = MathF.Min(spinSpeed + Acceleration * frames, TopSpeed);
        // Counts radians, not time, so the sound quickens with the hands: at once, again after
        // about 89 frames, and every 20 at top speed.
        if ((soundDistance -= spinSpeed * frames) <= 0)
        {
            soundDistance += WhooshEvery;
            SEManager.Instance?.RequestSE(SE.heavySwing);
        }
        timer += frames;
        angle += spinSpeed * frames;
        float follow = float.Lerp(LooseFollow, TightFollow, MathF.Min(timer / TightenFrames, 1));
        for (int i = 0; i < handVelocities.Length; i++)
        {
            var hand = golemBoss.hands[i];
            // Asked on each update, as clench works only on a waiting hand; one still busy joins
            // once it is done.
            hand.clench();
            // The second hand is half a turn ahead, so the two stay opposite each other.
            var goal = golemBoss.position + VectorMath.unit(angle + i * MathF.PI) * Radius;
            hand.position = SmoothDamp.dampToward(hand.position, goal, ref handVelocities[i], follow, frames);
        }
    }
}
