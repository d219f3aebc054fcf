namespace app;

public enum DecoyState { Loop, Destroy }

/// <summary>A double of light that stands where the light rod has put it. The enemies hunt it before anybody else.</summary>
public sealed class CharactorDecoy : Character
{
    const float LifeFrames = 360, FadeFrames = 60, SafeFrames = 60;
    static readonly Vector4 damageColor = new(1, 0.5f, 0, 1), lightColor = new(1, 0.9f, 0.5f, 1);
    static readonly CollisionData body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 10, true)] };

    static readonly Vector3 behind = new(0, 1, 0); // he is never hidden by it

    float invulnerableTimer;

    public override CharacterParameterResource characterParameter { get; } = new();

    /// <summary>Puts one where he stands; it looks like him.</summary>
    public static void spawn(Player hero)
    {
        if (GameManager.Instance?.take<CharactorDecoy>(build) is not { } decoy) return;
        HeroClothes.dress(decoy.LinkedSprites, hero.characterData);
        foreach (var picture in decoy.LinkedSprites) (picture.Saturation, picture.Brightness) = (0.3f, 1.4f);
        decoy.level = hero.level;
        decoy.warp(hero.position + behind);
        decoy.flipScale(hero.isFlip);
        decoy.initializeHP(ParameterMaster.getHPForLevel(decoy.level));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        category = ModelCategory.Player;
        Light = AlphaLinker.ofGround(this);
        createStateList<DecoyState>();
        createState(DecoyState.Loop)
            .addAction(new AnimationAction(AnimatorHashes.Wait) { isBackground = true, noFlip = true }) // or it would hold its weapon before its face
            .addWait(LifeFrames)
            .addFinishedEvent(vanish);
        createState(DecoyState.Destroy).addCall(leaveRegistry).addAction(new FadeAction(FadeFrames)).addFinishedEvent(kill);
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        invulnerableTimer = 0;
        setColor(lightColor, 0);
        EnemyManager.Instance?.register(this);
        setState(DecoyState.Loop);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (isDead) return;
        if (invulnerableTimer > 0) invulnerableTimer -= deltaTime;
        else requestCollider(body);
    }

    public override bool dispose()
    {
        leaveRegistry();
        return base.dispose();
    }

    /// <summary>A floor that is left takes it along.</summary>
    protected override void OnDestroy()
    {
        leaveRegistry();
        base.OnDestroy();
    }

    void vanish() => setState(DecoyState.Destroy);
    void leaveRegistry() => EnemyManager.Instance?.unregistor(this);

    public override void receiveHit(HitInfo hit, GameModel attacker, int parts)
    {
        if (isDead || invulnerableTimer > 0) return;
        base.receiveHit(hit, attacker, parts);
        // An attack counts twice here, so only those who are far below its level need a second blow.
        float damage = ParameterMaster.getLevelDamageScale(ParameterMaster.getAttackForLevel(attacker.level), ParameterMaster.getEffectiveLevel(level),
            level, attacker.level);
        int lost = Math.Max((int)Math.Min(damage, int.MaxValue), 1);
        SEManager.Instance?.RequestSE(SE.hurt);
        invulnerableTimer = SafeFrames;
        GameView.Instance?.requestNumber(cog, lost, damageColor);
        addHP(-lost);
        if (isDead) vanish();
    }

    static SceneObject build()
    {
        var made = Heroes.figure("decoy", out var pictures);
        made.Add(new Lamp { Radius = 130, Color = EffectSprites.glows[(int)AttackElement.Light] });
        made.Add(new CharactorDecoy { BodyTransform = made.Children[0], LinkedSprites = pictures });
        return made;
    }
}
