namespace app;

/// <summary>The character as a body among others: pushed, blown about, shaken by blows.</summary>
public abstract partial class Character
{
    const int EnemyPressGroup = 1;
    const float ShakeFrames = 20, ShakeWidth = 4;

    float jointShakeTimer, tumbleAside;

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

    /// <summary>Nobody is blown about during a talk: the hero would be carried out of earshot.</summary>
    void moveWithWind()
    {
        if (pressBody is { isFixed: true } || InteractableManager.Instance is { isTalking: true } || GameManager.Instance is not { } game || game.windVector == default) return;
        position += game.windVector * (deltaTime * characterParameter.KnockBackRate);
    }

    void updateWeight()
    {
        if (pressBody == null) return;
        pressBody.weight = owWeight > 0 ? owWeight : isTempStatus(CharacterStatus.PressOff) ? -1 : characterParameter.DefaultWeight;
        owWeight = 0;
    }

    /// <summary>
    /// Lifts the body off the ground and turns it by so many degrees, for one frame. It turns round the middle of its picture, although its own place is at
    /// its feet: its head would sink into the ground otherwise.
    /// </summary>
    public void tumble(float height, float degrees)
    {
        if (BodyTransform is not { } body) return;
        float middle = bodyMiddle, angle = degrees * MathF.PI / 180;
        tumbleAside = middle * MathF.Sin(angle);
        body.LocalPosition = new(tumbleAside, height + middle * (1 - MathF.Cos(angle)), 0);
        body.LocalEuler = new(0, 0, degrees);
    }

    /// <summary>How high and how far turned it was seen last.</summary>
    public (float height, float degrees) tumbled => BodyTransform is not { LocalEuler.Z: var degrees } body ? default
        : (body.LocalPosition.Y - bodyMiddle * (1 - MathF.Cos(degrees * MathF.PI / 180)), degrees);

    float bodyMiddle => BodyTransform?.Get<SpriteRenderer>()?.Sprite is { } picture ? -picture.Top - picture.Height / 2 : COGOffset;

    void shakeBody()
    {
        float aside = tumbleAside;
        tumbleAside = 0;
        if (jointShakeTimer <= 0 || BodyTransform == null) return;
        jointShakeTimer -= DeltaTimeController.global;
        float x = MathF.Sin(jointShakeTimer) * ShakeWidth * jointShakeTimer / ShakeFrames;
        BodyTransform.LocalPosition = BodyTransform.LocalPosition with { X = aside + x };
    }
}
