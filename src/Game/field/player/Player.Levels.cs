namespace app;

/// <summary>Experience and levels.</summary>
public partial class Player
{
    const float BannerSize = 2, BannerFrames = 30;
    static readonly Vector3 aboveBanner = new(0, 74, 0);

    static bool isRested => AdvertisementManager.Instance is { isExpUP: true };

    public ulong exp => characterData.exp;

    /// <summary>The total at which the next level is reached.</summary>
    public ulong nextExp => ParameterMaster.getLevelExp(level);

    /// <summary>However many levels it brings, he is healed once.</summary>
    public void addExp(int amount)
    {
        GameManager.Instance?.pushBattleLog($"{amount} {TextTable.getWord(Word.Experience)}", sign: Assets.Get(IconSprites.experience[isRested ? 1 : 0]));
        if (level >= ParameterMaster.LastLevel) return;
        characterData.exp += (ulong)(isRested ? amount * 3 / 2 : amount);
        int before = level;
        while (level < ParameterMaster.LastLevel && exp >= nextExp) level++;
        if (level > before) levelUp();
    }

    /// <summary>Puts him at the beginning of a level.</summary>
    public void setLevel(int wanted)
    {
        level = Math.Clamp(wanted, 1, ParameterMaster.LastLevel);
        characterData.exp = level > 1 ? ParameterMaster.getLevelExp(level - 1) : 0;
        initializeMaxHP(calcMaxHP() + vitality);
        if (!isDead) fillHP();
    }

    void levelUp()
    {
        initializeMaxHP(calcMaxHP() + vitality);
        if (!isDead) fillHP();
        GameManager.Instance?.pushBattleLog(TextTable.getWord(Word.LevelUp), sign: Assets.Get(InterfaceSprites.star));
        SEManager.Instance?.RequestSE(SE.levelUp);
        requestEffect(HeroEffects.LevelUp);
        if (!isNPC) showBanner();
    }

    /// <summary>It opens over his head, stands for a moment, and fades.</summary>
    void showBanner()
    {
        var banner = World.Spawn(Heroes.levelBanner, position + aboveBanner, GameConstants.facingCamera, GameManager.Instance?.temp);
        banner.Sequence()
            .Append(banner.TweenScaleX(BannerSize, BannerFrames).SetCurve(Curve.OutBack))
            .Wait(BannerFrames)
            .Append(banner.Get<SpriteRenderer>()!.TweenAlpha(0, BannerFrames))
            .OnComplete(banner.Destroy);
    }
}
