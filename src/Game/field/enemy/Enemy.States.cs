namespace app;

/// <summary>The states that enemies share. A kind may add to them.</summary>
public abstract partial class Enemy
{
    const float DeathLeap = 160;

    /// <summary>Whoever dies may fall through walls.</summary>
    protected void setNoTerrainHit() => isNoTerrainHit = true;

    protected ModelState createWaitState(int? id = null, string animation = "Wait") => createState(id ?? waitStateId)
        .addUpdateEvent(updateWait)
        .addAction(new StandAction(AnimatorHashes.toHash(animation)))
        .addEmpty();

    protected ModelState createChaseState(int? id = null, string animation = "Run") => createState(id ?? runStateId)
        .addUpdateEvent(updateChase)
        .addAction(new ChaseAction(AnimatorHashes.toHash(animation)) { isBackground = true })
        .addEmpty();

    protected ModelState createDamageState(int? id = null, string animation = "Damage") => createDamage(id ?? damageStateId)
        .addAnimation(AnimatorHashes.toHash(animation))
        .addAction(new BodyHopAction())
        .addAction(new BounceAction { flat = true })
        .addFinishedEvent(gotoWait);

    /// <summary>Is thrown through the air and bursts.</summary>
    protected ModelState createJumpDieState(int? id = null, string animation = "Die") => createState(id ?? dieStateId)
        .addEnterEvent(setNoTerrainHit)
        .addExitEvent(() => isNoTerrainHit = false)
        .addCall(aimDeathLeap)
        .addAction(new AnimationAction(AnimatorHashes.toHash(animation)) { isBackground = true })
        .addAction(new JumpToAction(30, 64))
        .addAction(new DashEffectAction())
        .addAction(new TempStatusAction(CharacterStatus.PressOff))
        .addFinishedEvent(finishDeath);

    /// <summary>Sinks down on the spot and fades while one of its effects plays: at its feet, or so high in the body of one that floats or stands tall.</summary>
    protected ModelState createDieState(int particleIndex, bool noAnimation = false, float height = 0)
    {
        if (height > 0)
        {
            var burst = ParticleObject[particleIndex].Object;
            burst.SetParent(BodyTransform, false); // as a part of its picture: in a row of its own it would burst behind it
            burst.LocalPosition = new(0, height, 0);
        }
        var state = createState(dieStateId)
            .addEnterEvent(setNoTerrainHit)
            .addAction(new TempStatusAction(CharacterStatus.PressOff))
            .addAction(new ParticleAction(particleIndex))
            .addAction(new FadeAction(120) { isBackground = true })
            .addAction(createCrackle())
            .addWait(140)
            .addFinishedEvent(kill);
        return noAnimation ? state : state.addAnimation(AnimatorHashes.Die);
    }

    /// <summary>What is heard of a body that falls to embers.</summary>
    protected ActionSequence createCrackle() => createSequence().addAction(new SEAction(SE.crackle) { interval = 18, isBackground = true }).addWait(120, true);

    /// <summary>The end of somebody great is seen slowly.</summary>
    protected static void slowDownGame() => DeltaTimeController.setDeltaTime(DeltaChannel.Game, 0.3f, 60);

    /// <summary>Without one of them it would stand still, or never die.</summary>
    void checkStates()
    {
        if (states == null)
        {
            Log.Error("Enemy", $"{EnemyID} has no states: its OnCreate failed, or never called createStateList.");
            return;
        }
        check("Wait", waitStateId);
        check("Damage", damageStateId);
        check("Die", dieStateId);
        if (!Parameter.hasFlag(CharacterFlags.Fixed)) check("Run", runStateId);

        void check(string name, int id)
        {
            if ((uint)id >= (uint)states.Length || states[id] == null) Log.Error("Enemy", $"{EnemyID} has no state {name}.");
        }
    }

    void aimDeathLeap() => targetPosition = position + VectorMath.unit(moveDirection) * DeathLeap;
}
