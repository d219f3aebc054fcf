namespace app.debug;

/// <summary>What makes trying things easier. Written runs set a switch by its name with "debug".</summary>
public sealed partial class DebugManager
{
    const float Lasting = 2, Mighty = 100, Hues = 12;

    /// <summary>Skills cost nothing.</summary>
    public bool NoMPUse { get; set; }

    /// <summary>Any weapon fells whomever it hits.</summary>
    public bool DebugWeapon { get; set; }

    /// <summary>The hero stays at this level; 0 leaves him his own.</summary>
    public int DebugLevel { get; set; }

    /// <summary>Gives him hair of this colour out of twelve.</summary>
    public int ColorIndex { get; set; } = -1;

    /// <summary>Chance follows the clock again in a run with a given seed.</summary>
    public bool RandomSeed { get; set; }

    public bool isNoDamage { get; set; }

    /// <summary>False for a name that is none of theirs.</summary>
    public bool set(string name, int value)
    {
        switch (name)
        {
            case nameof(NoMPUse): NoMPUse = value != 0; break;
            case nameof(DebugWeapon): DebugWeapon = value != 0; break;
            case nameof(DebugLevel): DebugLevel = value; break;
            case nameof(ColorIndex): ColorIndex = value; break;
            case nameof(RandomSeed): RandomSeed = value != 0; break;
            case nameof(isNoDamage): isNoDamage = value != 0; break;
            default: return false;
        }
        return true;
    }

    protected override void OnUpdate()
    {
        drawItems.RemoveAll(entry => World.Time > entry.end);
        if (RandomSeed) RandomUtil.reseed(Environment.TickCount);
        RandomSeed = false;
        if (GameManager.Instance?.primaryPlayer is not { } hero) return;
        if (isNoDamage) hero.setNoDamage(Lasting);
        if (NoMPUse) hero.recoverySkill();
        if (DebugLevel > 0 && hero.level != DebugLevel) hero.setLevel(DebugLevel);
        if (DebugWeapon)
        {
            hero.addBuf(PlayerBuffKind.Warrior, Lasting, Mighty);
            hero.addBuf(PlayerBuffKind.Wizard, Lasting, Mighty);
        }
        if (ColorIndex < 0) return;
        hero.characterData.hairHue = ColorIndex / Hues;
        hero.applySprites();
        ColorIndex = -1;
    }
}
