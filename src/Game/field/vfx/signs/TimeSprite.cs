namespace app.vfx;

/// <summary>A clock of six digits: hours, minutes, seconds. A time below 0 shows none.</summary>
public sealed class TimeSprite : Component, IActivateTarget
{
    const int NoTime = 10;
    int? shown;

    /// <summary>From the tens of the hours to the units of the seconds.</summary>
    public required SpriteRenderer[] Sprites { get; init; }

    /// <summary>The ten digits, then the sign for no time.</summary>
    public required Sprite[] Numbers { get; init; }

    public bool isHidden { get; set; }
    public Vector3 position => Object.Position;

    /// <summary>In seconds.</summary>
    public int current
    {
        set
        {
            if (shown == value) return;
            shown = value;
            int hours = value % 216000 / 3600, minutes = value % 3600 / 60, seconds = value % 60;
            show(0, hours);
            show(2, minutes);
            show(4, seconds);
        }
    }

    void show(int at, int value)
    {
        Sprites[at].Sprite = Numbers[shown < 0 ? NoTime : value / 10];
        Sprites[at + 1].Sprite = Numbers[shown < 0 ? NoTime : value % 10];
    }

    protected override void OnStart() => EnemyManager.Instance?.register(this);
    protected override void OnDestroy() => EnemyManager.Instance?.unregister(this);
}
