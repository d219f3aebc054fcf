namespace app;

/// <summary>A body like the hero's, which shows the looks and the gear of a character's record.</summary>
public abstract partial class PlayerBase : Character
{
    /// <summary>So long a mouth stays open.</summary>
    public const float LipFrames = 8;

    readonly SpriteRenderer?[] parts = new SpriteRenderer?[Enum.GetValues<BodySpriteSlot>().Length];
    float lipSyncTimer;

    public override CharacterParameterResource characterParameter => Parameter;
    public CharacterParameterResource Parameter { get; init; } = new();

    public CharacterData characterData { get; protected set; } = new();

    /// <summary>His face is seen whatever he wears on his head.</summary>
    public bool isHideHelm() => characterData.hasFlags(CharacterFlag.HideHelm);

    /// <summary>The pictures of his body; a part is found by the name of its slot.</summary>
    public List<SpriteRenderer> BodySprites { get; init; } = [];

    /// <summary>Where his weapon is held.</summary>
    public Vector3? hand => parts[(int)BodySpriteSlot.Weapon]?.Object.Position;

    public virtual int getHeadId() => characterData.skin;

    /// <summary>Opens his mouth for a moment.</summary>
    public void setLipSync()
    {
        lipSyncTimer = LipFrames;
        show(BodySpriteSlot.Head, HeroSprites.mouths[getHeadId()]);
    }

    /// <summary>How often his looks have changed. Windows that show his picture compare it, and make a new one.</summary>
    public int looks { get; private set; }

    /// <summary>Shows his looks and his clothes anew, and empty hands.</summary>
    public void applySprites()
    {
        looks++;
        HeroClothes.dress(BodySprites, characterData);
        dispWeaponSprite(false);
        dispWeaponSpriteArm(false);
        setShieldSprite(false);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        for (int i = 0; i < parts.Length; i++) parts[i] = findPart(((BodySpriteSlot)i).ToString());
        bowstring = [findPart("StringU"), findPart("StringD")];
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (lipSyncTimer <= 0) return;
        lipSyncTimer -= deltaTime;
        if (lipSyncTimer <= 0) show(BodySpriteSlot.Head, HeroSprites.heads[getHeadId()]);
    }

    /// <summary>Moves his face, unless a closed helmet hides it.</summary>
    protected void show(BodySpriteSlot slot, SpriteId sprite)
    {
        if (parts[(int)slot]?.Sprite != Assets.Get(HeroSprites.empty)) setBodySprite(slot, Assets.Get(sprite));
    }

    void setBodySprite(BodySpriteSlot slot, Sprite sprite)
    {
        if (parts[(int)slot] is { } part) part.Sprite = sprite;
    }

    SpriteRenderer? findPart(string name) => BodySprites.Find(part => part.Object.Name == name);
}
