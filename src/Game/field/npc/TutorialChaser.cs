namespace app;

/// <summary>The spark that knows the way: it floats over the hero, or over the place where he is to go.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class TutorialChaser : Component
{
    const float SmoothFrames = 30, BobPace = 0.1f, Bob = 4;
    static readonly Vector3 above = new(0, 64, 0);

    Vector3 currentPosition, velocity;
    float bobPhase;
    bool chasePlayer;

    /// <summary>Where it goes while it doesn't follow the hero.</summary>
    public Vector3 position { get; set; }

    static Vector3 hero => GameManager.Instance?.primaryPlayer?.position ?? default;

    public void setPlayerChase(bool isChasing) => chasePlayer = isChasing;

    /// <summary>At once over the hero.</summary>
    public void resetPosition() => Object.Position = currentPosition = hero + above;

    protected override void OnLateUpdate()
    {
        float passed = DeltaTimeController.getDeltaTime(DeltaChannel.Game);
        bobPhase += BobPace * passed;
        currentPosition = SmoothDamp.dampToward(currentPosition, (chasePlayer ? hero : position) + above, ref velocity, SmoothFrames, passed);
        Object.Position = currentPosition + new Vector3(0, MathF.Sin(bobPhase) * Bob, 0);
    }
}
