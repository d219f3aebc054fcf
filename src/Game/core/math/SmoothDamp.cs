namespace app;

/// <summary>Glides to a goal that may move, and arrives without swinging. Times are frames; the velocity is the caller's, 0 at first.</summary>
public static class SmoothDamp
{
    public static Vector3 dampToward(Vector3 current, Vector3 goal, ref Vector3 velocity, float time, float delta)
    {
        if (delta <= 0) return current;
        float omega = 2 / time, x = omega * delta, decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        var change = current - goal;
        var drift = (velocity + omega * change) * delta;
        velocity = (velocity - omega * drift) * decay;
        var reached = goal + (change + drift) * decay;
        if (Vector3.Dot(goal - current, reached - goal) <= 0) return reached;
        velocity = default;
        return goal;
    }

    public static float dampToward(float current, float goal, ref float velocity, float time, float delta)
    {
        var speed = new Vector3(velocity, 0, 0);
        float reached = dampToward(new Vector3(current, 0, 0), new Vector3(goal, 0, 0), ref speed, time, delta).X;
        velocity = speed.X;
        return reached;
    }
}
