namespace app;

/// <summary>The character as a body among others: pushed, blown about, shaken by blows.</summary>
public abstract partial class Character
{
    const int EnemyPressGroup = 1;
    const float ShakeFrames = 20, ShakeWidth = 4;

    float jointShakeTimer;

    /// <summary>Above 0 its weight in the next frame.</summary>
    public float owWeight { get; set; }

    /// <summary>Walls and pits do not hold it.</summary>
    public bool isNoTerrainHit { get; set; }

    void createPressBody()
    {
        if (characterParameter.PressRadius <= 0 || CollisionSystem.Instance is not { } system) return;
        pressBody = system.add(characterParameter.PressRadius, Object, characterParameter.PressOffset, characterParameter.DefaultWeight);
        if (category == ModelCategory.Enemy) pressBody.group = EnemyPressGroup;
    }

    void moveWithWind()
    {
        if (pressBody is { isFixed: true } || GameManager.Instance is not { } game || game.windVector == default) return;
        position += game.windVector * (deltaTime * characterParameter.KnockBackRate);
    }

    void updateWeight()
    {
        if (pressBody == null) return;
        pressBody.weight = owWeight > 0 ? owWeight : isTempStatus(CharacterStatus.PressOff) ? -1 : characterParameter.DefaultWeight;
        owWeight = 0;
    }

    void shakeBody()
    {
        if (jointShakeTimer <= 0 || BodyTransform == null) return;
        jointShakeTimer -= DeltaTimeController.global;
        float x = MathF.Sin(jointShakeTimer) * ShakeWidth * jointShakeTimer / ShakeFrames;
        BodyTransform.LocalPosition = BodyTransform.LocalPosition with { X = x };
    }
}
