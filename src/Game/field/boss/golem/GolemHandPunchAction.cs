/*
 * Drives one hand through Move, Hold, Slam and Rest for each point. update waits on a timer that
 * next sets back to zero, and goOn either lifts the hand to the next point or ends the action and
 * lets the hand wait. The mark on the ground lives from lift until the hand lands, or until exit
 * if the state is broken off. There must be at least one point, as start already reads the first.
 */
namespace app;

/// <summary>Lifts one hand over each point in turn, holds it there clenched, and lets it fall before it. The ground is marked from the start.</summary>
public sealed class GolemHandPunchAction(int handIndex, Vector3[] points, float moveFrames) : GolemAction
{
    enum Phase { Move, Hold, Slam, Rest }

    const float HoldFrames = 20, SlamFrames = 10;

    PoolRef<GUIWarning> mark;
    Vector3 startPosition;
    float timer;
    Phase phase;
    int pointIndex;

    EnemyGolemBossHand hand => golemBoss.hands[handIndex];
    Vector3 raisedPosition => points[pointIndex];
    /// <summary>
    /// The blow falls 192 down and 64 to the hand's own side: a right hand raised at (0, 200) lands
    /// at (64, 8).
    /// </summary>
    Vector3 landing => raisedPosition + new Vector3(hand.IsRight ? 64 : -64, -192, 0);

    internal override bool goesOnAlone => true; // its mark

    public override void start()
    {
        base.start();
        (phase, timer, pointIndex, startPosition) = (Phase.Move, 0, 0, hand.position);
        lift();
    }

    public override void update()
    {
        timer += getDeltaTime();
        switch (phase)
        {
            case Phase.Move:
                if (moveHand(startPosition, raisedPosition, moveFrames)) next(Phase.Hold);
                break;
            case Phase.Hold:
                if (timer > HoldFrames) next(Phase.Slam);
                break;
            case Phase.Slam:
                bool hasLanded = moveHand(raisedPosition, landing, SlamFrames);
                // Asked for on each update of the fall, the landing one included, so the fist
                // strikes only while it comes down.
                hand.requestCollider(hand.Fist);
                if (hasLanded) land();
                break;
            case Phase.Rest:
                if (timer > moveFrames) goOn();
                break;
        }
    }

    /// <summary>
    /// Clears the mark when a blow or a new state stops the punch before it lands.
    /// </summary>
    public override void exit() => unmark();

    void next(Phase phase) => (this.phase, timer) = (phase, 0);

    /// <summary>True on arrival.</summary>
    bool moveHand(Vector3 from, Vector3 to, float frames)
    {
        // Strictly greater, so at exactly frames the hand is already at its goal but arrival is
        // told one update later.
        bool hasArrived = timer > frames;
        hand.position = hasArrived ? to : Vector3.Lerp(from, to, timer / frames);
        return hasArrived;
    }

    void land()
    {
        next(Phase.Rest);
        // The next lift starts from the ground where the hand lies, not from the place it had when
        // the action began.
        startPosition = hand.position;
        unmark();
        hand.shakeGround(24, CameraShakeKind.Vertical);
    }

    void goOn()
    {
        next(Phase.Move);
        if (++pointIndex < points.Length)
        {
            lift();
            return;
        }
        // The punch states end in an empty step and do not finish by themselves, so the hand has
        // to be sent back to waiting here.
        isFinished = true;
        hand.gotoWait();
    }

    /// <summary>Its clip begins anew each time, as blows that stopped the hand have held it up.</summary>
    void lift()
    {
        hand.setState(hand.punchState(moveFrames), true);
        markGround();
    }

    void markGround()
    {
        // Without a warning to take, the punch goes on unmarked.
        if (GameManager.Instance?.requestWarning() is not { } taken) return;
        mark = taken;
        taken.setImage(0);
        taken.Object.Position = landing;
        // The marker's time is the whole way to the blow: with moveFrames 30 it is 30 + 20 + 10 =
        // 60 frames.
        taken.setSizeUntilBlow(WarningMarkerAction.widthOf(hand.Fist), moveFrames + HoldFrames + SlamFrames);
    }

    void unmark() => mark.value?.dispose();
}
