namespace app;

public enum PlayerNPCState { Wait, Run }

/// <summary>
/// Somebody with a body like the hero's who doesn't fight: he stands, strolls about if he likes to, and turns to whoever speaks to him. He looks like
/// his entry among the people, or like another player's record.
/// </summary>
public sealed class PlayerNPC : PlayerBase
{
    const float Speed = 0.7f, StrollFrames = 90, LeastRest = 120, MostRest = 360, Around = 64, LabelHeight = 62;
    const int LongestName = 12;

    InteractableMessage? message;
    float walkTimer, runTimer;

    /// <summary>Another player's hero, with his name over him.</summary>
    public bool IsPlayerMode { get; set; }

    /// <summary>Nobody pushes him away.</summary>
    public bool IsMaxWeight { get; set; }
    public bool IsFlip { get; init; }

    /// <summary>He is at work, and doesn't turn to whoever speaks to him.</summary>
    public bool NoInteractFlip { get; init; }

    /// <summary>He strolls about, never far from his place.</summary>
    public bool Walk { get; set; }

    public string WaitAnimation { get; init; } = "Wait";

    /// <summary>The last one that the story has reached counts.</summary>
    public IReadOnlyList<ScenarioData> ScenarioList { get; init; } = [];

    public override float moveSpeed => Speed;
    public override int getHeadId() => currentEntry?.skin ?? characterData.skin;

    NPCDefine.NPC? currentEntry => message == null || IsPlayerMode ? null : People.all.findNPC((int)message.NPC);
    public bool isTalking => message is { isWorking: true };

    /// <summary>He looks like this record from now on.</summary>
    public void loadData(CharacterData record)
    {
        characterData = record;
        applySprites();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        category = ModelCategory.Player;
        message = Object.Get<InteractableMessage>();
        if (message != null) message.notifyInteract = faceInteractor;

        createStateList<PlayerNPCState>();
        createState(PlayerNPCState.Wait)
            .addUpdateEvent(updateWait)
            .addAction(new AnimationAction(AnimatorHashes.toHash(WaitAnimation)) { noFlip = true, noRestart = true, isBackground = true })
            .addEmpty();
        createState(PlayerNPCState.Run)
            .addUpdateEvent(updateRun)
            .addAction(new ChaseAction(AnimatorHashes.Walk) { useTargetPosition = true })
            .addFinishedEvent(gotoWait);
    }

    protected override void OnStart()
    {
        base.OnStart();
        EnemyManager.Instance?.people.Add(this);
        if (pressBody != null && IsMaxWeight) pressBody.isFixed = true;
        if (IsPlayerMode) showName();
        if (IsFlip) flipScale(true);
        if (ScenarioList.LastOrDefault(place => GameData.current.isProgress(place.Progreess)) is { } present)
        {
            warp(present.Position);
            flipScale(present.IsFlip);
            Walk = !present.NoMove;
        }
        if (Walk) setResricter(position.AsVector2() - new Vector2(Around), new(2 * Around));
        if (currentEntry is { } looks) HeroClothes.dress(BodySprites, looks);
        setState(PlayerNPCState.Wait);
    }

    protected override void OnDestroy()
    {
        EnemyManager.Instance?.people.Remove(this);
        base.OnDestroy();
    }

    void showName() =>
        GameView.Instance?.requestCommonTest(Object, $"{CharacterData.shorten(characterData.name, LongestName)}({characterData.level})", LabelHeight);

    void updateWait()
    {
        if (!Walk || isTalking || (walkTimer -= deltaTime) > 0) return;
        (runTimer, walkTimer) = (StrollFrames, random(LeastRest, MostRest));
        targetPosition = restrict(position + new Vector3(random(-Around, Around), random(-Around, Around), 0));
        setState(PlayerNPCState.Run);
    }

    void updateRun()
    {
        if (isTalking || (runTimer -= deltaTime) <= 0) gotoWait();
    }

    void faceInteractor()
    {
        if (NoInteractFlip || GameManager.Instance?.primaryPlayer is not { } hero) return;
        bool isLeft = hero.position.X < position.X;
        moveDirection = isLeft ? MathF.PI : 0;
        flipScale(isLeft);
    }

    static float random(float from, float to) => RandomUtil.range(RandomUtil.shared, from, to);
}
