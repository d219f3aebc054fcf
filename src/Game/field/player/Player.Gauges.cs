using System.Runtime.InteropServices;

namespace app;

/// <summary>Potions, the gauges of his skills, and what strengthens him for a while.</summary>
public partial class Player
{
    const float SPECIAL_MAX = 100, AllyShare = 0.34f;

    /// <summary>In hundredths of his life.</summary>
    public const float PotionHeals = 30;

    readonly List<PlayerBuff> buffs = [];
    float physicalBuffRate, magicBuffRate;

    public bool isStrengthened => buffs.Count > 0;

    public SkillCharge skillChargeA { get; private set; } = null!;
    public SkillCharge skillChargeB { get; private set; } = null!;

    public int potion => data.potions;
    public bool isMaxPotion => potion == GameData.current.potionCapacity;

    /// <summary>False if he can carry no more.</summary>
    public bool addPotion() => data.addPotion(GameData.current.potionCapacity);

    public void healHPPotion() => healHP(PotionHeals * (1 + getCharmRate(PassiveKind.Potion)));
    public void healHPFood(float percent) => healHP(percent);

    /// <summary>A blow of his that lands fills the gauges of his skills.</summary>
    public void onAttackHitMP(float amount)
    {
        if (isNPC) amount *= AllyShare;
        bool isFilled = skillChargeA.add(amount) | skillChargeB.add(amount);
        if (isFilled && !isNPC) SEManager.Instance?.RequestSE(SE.gaugeFull);
        data.special = Math.Min(data.special + amount, SPECIAL_MAX);
    }

    /// <summary>Fills the gauges of both skills by a percentage.</summary>
    public void healMP(float percent = 100, bool showNumber = true)
    {
        float amount = percent * 0.01f * SkillCharge.MP_BLOCK;
        if (showNumber) GameView.Instance?.requestNumber(cog, (int)amount, purple);
        skillChargeA.add(amount);
        skillChargeB.add(amount);
    }

    public void healSP() => data.special = SPECIAL_MAX;

    public void recoverySkill()
    {
        skillChargeA.fill();
        skillChargeB.fill();
        healSP();
    }

    /// <summary>One of a kind that runs already lasts at least as long as before, with the new value.</summary>
    public void addBuf(PlayerBuffKind kind, float frames, float value)
    {
        foreach (ref var buff in CollectionsMarshal.AsSpan(buffs))
        {
            if (buff.kind != kind) continue;
            buff = new(kind, Math.Max(buff.timer, frames), value);
            return;
        }
        buffs.Add(new(kind, frames, value));
        requestBullet(buildPowerGlow, position, 0);
    }

    /// <summary>It lies under his feet.</summary>
    static SceneObject buildPowerGlow()
    {
        var light = Shots.build(new BulletPowerup(), EffectSprites.glow);
        light.Get<SpriteRenderer>()!.Layer = SortingLayer.Shadow;
        return light;
    }

    void updateBuffs()
    {
        physicalBuffRate = magicBuffRate = 0;
        for (int i = buffs.Count - 1; i >= 0; i--)
        {
            var buff = buffs[i] = buffs[i] with { timer = buffs[i].timer - deltaTime };
            if (buff.timer <= 0) buffs.RemoveAt(i);
            else if (buff.kind == PlayerBuffKind.Warrior) physicalBuffRate += buff.value;
            else magicBuffRate += buff.value;
        }
    }
}
