namespace app;

/// <summary>A state to enter, or a pause of so many frames.</summary>
public readonly record struct ThinkStep(int stateId, float wait)
{
    public const int Pause = -1;
}
