namespace app;

/// <summary>The hero, and allies who fight like him.</summary>
public partial class Player : Character
{
    public override CharacterParameterResource characterParameter => Parameter;
    public CharacterParameterResource Parameter { get; init; } = new();

    /// <summary>His place in the party: 0 for the hero.</summary>
    public int playerIndex { get; set; }

    /// <summary>What he is, and what he has in this run.</summary>
    public CharacterData characterData { get; set; } = new();
    public PlayerData data { get; set; } = new();
    public override int level { get => characterData.level; set => characterData.level = (ushort)value; }

    /// <summary>His ultimate skill holds the time of all others.</summary>
    public bool isClockTime { get; set; }
    public bool isUltEnabled => characterData.getSkillLevel(characterData.classId, (int)SkillKind.Ult) > 0 && data.special >= 100;

    public override int hp => data.hp;
    public override void setHP(int value) => data.hp = value;

    protected override void OnCreate()
    {
        base.OnCreate();
        category = ModelCategory.Player;
        deferDieEnd = true;
        createStates();
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        setState(PlayerStateId.Wait);
        activatePressGroup(true);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        updateNoDamage();
    }
}
