namespace app;

/// <summary>How the model is heard.</summary>
public abstract partial class GameModel
{
    const float NearDistance = 5 * SceneObjectUtil.CellSize, FarDistance = 12 * SceneObjectUtil.CellSize;

    /// <summary>Sounds of its own, beside the common ones.</summary>
    public SEDataResource? SEData { get; init; }

    public void requestSE(int list, int index, float volume = SEManager.OwnVolume)
    {
        if (SEDataResource.find(SEData, Object, list, index) is { } work) SEManager.Instance?.RequestSE(work, volume);
    }

    public void stopSE(int list, int index)
    {
        if (SEDataResource.find(SEData, Object, list, index) is { } work) SEManager.Instance?.StopSE(work);
    }

    /// <summary>How loud something is for the hero: fully within five cells, not at all from twelve on.</summary>
    public static float calcVolume(Vector3 position)
    {
        if (GameManager.Instance?.primaryPlayer is not { } hero) return 0;
        float distance = new Vector2(position.X - hero.position.X, position.Y - hero.position.Y).Length();
        return Math.Clamp((FarDistance - distance) / (FarDistance - NearDistance), 0, 1);
    }
}
