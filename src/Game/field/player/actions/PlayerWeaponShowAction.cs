namespace app;

/// <summary>Puts the weapon into his hands for so many frames, or below 0 as long as the state lasts.</summary>
public sealed class PlayerWeaponShowAction(float duration = -1) : PlayerAction
{
    /// <summary>A bullet is seen so many frames after it was due. A weapon that is thrown stays in his hand until then.</summary>
    public const float UntilSeen = 2;

    float timer;
    bool isArm;
    int looks;

    public float scale { get; init; } = 1;

    public override void start()
    {
        isBackground = duration < 0;
        base.start();
        isArm = player.currentWeapon?.isWeaponKind(WeaponKind.Fist) == true;
        show(true, scale);
        timer = duration;
    }

    public override void update()
    {
        if (looks != player.looks) show(true, scale); // he has changed his clothes meanwhile, which empties his hands
        if (timer < 0) return;
        timer -= getDeltaTime();
        if (timer > 0) return;
        isFinished = true;
        exit();
    }

    public override void exit() => show(false, 1);

    void show(bool isShown, float size)
    {
        looks = player.looks;
        if (isArm) player.dispWeaponSpriteArm(isShown);
        else player.dispWeaponSprite(isShown, size);
    }
}
