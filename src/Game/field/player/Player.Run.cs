namespace app;

/// <summary>Running, sliding on ice, and what is heard of it.</summary>
public partial class Player
{
    const float WalkSpeed = 2.2f, DashSpeed = 3.3f, DashAfter = 48, StepFrames = 20;
    const float CornerReach = 32, CornerStep = 8, HeadOn = 0.9f, Tilt = 0.1f;
    const float IceGrip = 0.04f, IceBrake = 0.02f, IceSpeed = 2.5f;

    TileAttribute tileAttribute;
    Vector3 slideVelocity;
    float stepTimer, dashTimer;
    bool isStopped;

    public override float moveSpeed => dashTimer >= DashAfter ? DashSpeed : WalkSpeed;

    /// <summary>Goes where the stick points; on ice he only leans that way.</summary>
    public void updateRunCore(float speedFactor)
    {
        if (input is not { isMoveInput: true } stick) return;
        moveDirection = meantDirection;
        var way = VectorMath.unit(stick.inputDirection);
        var velocity = way * (moveSpeed * speedFactor);
        if (tileAttribute == TileAttribute.Slip)
        {
            stopSlide(way);
            slideVelocity += velocity * (deltaTime * IceGrip);
            float most = speedFactor * IceSpeed * speedFactor, speed = slideVelocity.Length();
            if (speed > most) slideVelocity *= most / speed;
            moveDelta(slideVelocity.X, slideVelocity.Y);
        }
        else
        {
            slideVelocity = velocity * 0.5f;
            velocity += roundCorner(velocity);
            moveDelta(velocity.X, velocity.Y);
        }
        flipScale(getDirection2() == Direction2.Left);
        stepFootstep(speedFactor);
    }

    /// <summary>What has stopped him on ice would hold him on when he turns away from it: he would run on the spot, and roll half as far.</summary>
    public void stopSlide(Vector3 way)
    {
        if (!isStopped) return; // on open ice a roll goes another way than he slides, and nothing has stopped him
        var held = slideVelocity * deltaTime - moveVec;
        if (Vector3.Dot(held, way) < 0) slideVelocity -= held * Math.Clamp(Vector3.Dot(slideVelocity, held) / held.LengthSquared(), 0, 1);
    }

    /// <summary>Whoever runs straight against the last bit of a wall or a post is led round it, and into a gap or onto a plank beside him.</summary>
    Vector3 roundCorner(Vector3 velocity)
    {
        float speed = velocity.Length();
        if (!terrainHit || Vector3.Dot(terrainHitNormal, velocity) > -HeadOn * speed || TerrainManager.Instance is not { } terrain) return default;
        var ahead = position + velocity + new Vector3(0, terrainProbeHeight, 0);
        var aside = new Vector3(terrainHitNormal.Y, -terrainHitNormal.X, 0) * speed; // along the wall: at right angles to a leaning stick it is always free
        var along = velocity - terrainHitNormal * Vector3.Dot(velocity, terrainHitNormal);
        float wish = Vector3.Dot(along, aside) / (speed * speed); // the stick may lean to one side
        for (float reach = CornerStep; reach <= CornerReach + terrainProbeHeight; reach += CornerStep)
        {
            var way = aside * (reach / speed);
            if (wish > -Tilt && isFree(way, reach)) return aside;
            if (wish < Tilt && isFree(-way, reach)) return -aside;
        }
        return default;

        // His feet are lower than what holds him: at a wall's near end he looks almost past it, so it lets go from further away.
        bool isFree(Vector3 way, float reach) =>
            reach <= CornerReach + terrainProbeHeight * Math.Max(-way.Y / reach, 0) && !terrain.contact(ahead + way, terrainProbeRadius, ColliderType.Obstacle);
    }

    /// <summary>With a drawn bow he may also stand, and in the frame in which he lets go of the stick.</summary>
    bool isRunning => (isState(PlayerStateId.Run) || isState(PlayerStateId.RunBow)) && isWalking;

    /// <summary>A companion has no stick.</summary>
    public bool isWalking => isNPC ? isOnHisWay : isMoveInput;

    void slide()
    {
        isStopped = terrainHit || isPushed;
        if (isRunning) return;
        bool isOnIce = tileAttribute == TileAttribute.Slip, isTalking = InteractableManager.Instance is { isTalking: true };
        if (isTalking || !isOnIce && !isState(PlayerStateId.Dodge)) slideVelocity = default; // it would carry him out of earshot, or back to where he ran before
        if (!isOnIce || slideVelocity == default) return;
        float speed = slideVelocity.Length();
        slideVelocity *= Math.Max(speed - IceBrake * deltaTime, 0) / speed;
        moveDelta(slideVelocity.X, slideVelocity.Y);
    }

    /// <summary>He runs faster after a while, where nobody fights.</summary>
    void updateDash()
    {
        if (GameManager.Instance is { isBattle: true }) dashTimer = 0;
        else if (isState(PlayerStateId.Run) && GameData.current.hasUpgrade(ShopUpgradeKind.Dash)) dashTimer += deltaTime;
        else if (!isMoveInput) dashTimer = 0;
    }

    const int Grass = 0, Ground = 1, Snow = 2;
    int footstepKind = Ground;

    /// <summary>What his feet leave behind, by what he runs on: grass, ground, snow.</summary>
    public ParticleSystem[] FootSteps { get; init; } = [];

    public override void requestFootStep()
    {
        bool isHeld = footstepKind == Snow && moveVec.Length() < deltaTime / 2; // against a wall his prints would pile up to a black hole
        int shown = !isRunning || isHeld || SystemManager.config.isFlag(ConfigFlag.LiteMode) ? -1 : footstepKind;
        for (int i = 0; i < FootSteps.Length; i++)
        {
            if (i == shown) FootSteps[i].Play();
            else FootSteps[i].Stop();
            if (i == Snow) FootSteps[i].StartRotation = moveDirection; // prints point the way he went
        }
    }

    void stepFootstep(float rate)
    {
        footstepKind = tileAttribute switch
        {
            TileAttribute.Grass => Grass,
            TileAttribute.Ground or TileAttribute.Brick => Ground,
            TileAttribute.Snow => Snow,
            _ => footstepKind, // over ice and through mire he carries what clings to his soles
        };
        stepTimer += deltaTime;
        if (stepTimer < StepFrames / rate) return;
        stepTimer -= StepFrames / rate;
        playStepSound();
    }

    void playStepSound() => SEManager.Instance?.RequestSE(tileAttribute switch
    {
        TileAttribute.Brick => SE.stepBrick,
        TileAttribute.Grass => SE.stepGrass,
        _ => SE.stepGround,
    });
}
