namespace app;

public sealed class TimeChannel
{
    /// <summary>The frames that pass in this step.</summary>
    public float delta;
    public float rate = 1;

    /// <summary>The real frames for which the rate still holds.</summary>
    public float remaining;
}
