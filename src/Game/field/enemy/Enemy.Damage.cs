/*
 * Turns a hit into lost life, lost footing or a worn guard. receiveHit leads: for a player's blow
 * it calls calculateDamage, which also lowers the durability, so that must come before the
 * durability is tested. A guarded blow ends in guard; any other staggers or pushes the enemy, is
 * shown as a number and an effect, and then takes the life. The elements of the weapon run through
 * it all: they fill gauges in buildUp and choose the look of the hit in elementOf.
 */
namespace app;

/// <summary>What hits do to its life.</summary>
public abstract partial class Enemy
{
    public const float DamageScale = 2.5f;
    const float CriticalChance = 0.05f, CriticalRate = 1.3f, AllyRate = 0.625f, HatePerHit = 5, FlashFrames = 10, Spread = 16;
    const float BlowShake = 2.2f, ShakeTime = 12, BuildUp = 30, ClearOfHero = 36, OverHisHead = 12;

    /// <summary>What a blow without an element leaves on it for a moment. The orange of its number would turn a blue coat to mud.</summary>
    static readonly Vector4 warmth = new(1, 0.8f, 0.62f, 1);

    public override void receiveHit(HitInfo hit, GameModel attacker, int parts)
    {
        if (isDead || hit.data is not { } data) return;
        // A slowing hit ends here, without damage, push or alarm. A boss gets half the frames of
        // the others, 30 instead of 60.
        if (data.hasAttr(CollisionAttr.Slow))
        {
            setDelta(0.1f, isBoss ? 30 : 60, 1);
            setColor(new(0, 0, 1, 1), isBoss ? 3 : 6);
            return;
        }
        EnemyManager.Instance?.onDamageHit(this);
        var attack = attacker.getAttack();
        var player = attacker.topOwner as Player;
        // Without a player behind the attack there is no scaling by level and no critical hit, and
        // powerRate itself is taken as the damage.
        float levelRate = player == null ? 1 : ParameterMaster.getPlayerDamageScale(attack.powerRate, player.level, level);
        // effectRate turns percent into a fraction: an effect value of 10 raises the chance from
        // 0.05 to 0.15.
        bool isCritical = player != null && RandomUtil.chance(RandomUtil.shared, CriticalChance + effectRate(attack.weaponItem, WeaponEffect.Critical));
        if (attack.weaponItem is { } weapon) buildUp(weapon, hit.badStatus, data.BaseDamage * levelRate);
        float damage = player == null ? attack.powerRate : calculateDamage(player, attack, data, levelRate, isCritical);
        // The cast cuts off the fraction: a damage of 10 becomes 25 by the scale, and somewhere
        // from 22 to 27 by chance.
        int value = (int)(damage * DamageScale * RandomUtil.range(RandomUtil.shared, 0.9f, 1.1f));
        var spread = new Vector3(RandomUtil.range(RandomUtil.shared, -Spread, Spread), RandomUtil.range(RandomUtil.shared, -Spread, Spread), 0);
        var point = hit.hitPosition + spread;
        // Stands before the guard test, so the weapon's skill also goes off against a guarding
        // enemy.
        bool isSkill = !data.hasAttr(CollisionAttr.NoSkill) && player != null && attacker.currentWeapon is { } arm && useSkill(player, arm, attack, point);

        if (isGuarding)
        {
            guard(value, hit, attacker, point);
            return;
        }
        // The durability has just been lowered by calculateDamage. The blow that uses it up
        // staggers, and enterDamageState fills it again; until then blows only push.
        if (durability <= 0) enterDamageState(hit.directionAngle);
        else applyKnockback(hit, attacker);
        // Such a hit has pushed or staggered by now, but shows no number and costs no life.
        if (data.hasAttr(CollisionAttr.NoDamage)) return;

        // Weak blows that were cut to 0 still cost one point.
        value = Math.Max(value, 1);
        var shown = elementOf(attack.weaponItem, hit);
        showDamage(shown, value, isCritical, point);
        if (!isSkill && data.Effect != HitEffectKind.None)
            SEManager.Instance?.RequestSE(isCritical ? SE.critical : data.Effect == HitEffectKind.Slash ? SE.hit : SE.energyHit);
        showHit(hit, data, shown, attacker.isFlip, point);
        addHP(-value);
        if (isDead) onKilledByPlayer(hit, player, attack.weaponItem);
        base.receiveHit(hit, attacker, parts);
        // One that hadn't noticed anybody, or had lost him, is roused by the blow, and its
        // neighbours with it.
        if (searchState != SearchState.Find) alertNearby();
    }

    static float effectRate(ItemData? weapon, WeaponEffect effect) => weapon == null ? 0 : ParameterMaster.getEffectValue(weapon, effect) * 0.01f;

    /// <summary>Fills the gauges of the weapon's elements and of the blow's own, by the strength of the weapon's first element.</summary>
    void buildUp(ItemData weapon, BadStatus blow, float rate)
    {
        float amount = 0;
        // Stops at the first element with a value. Both enums must list the elements in the same
        // order from Fire on, as one index serves both.
        for (int i = 0; i < (int)BadStatus.Max - 1 && amount == 0; i++) amount = ParameterMaster.getEffectValue(weapon, WeaponEffect.Fire + i);
        if (amount == 0) amount = BuildUp;
        for (int i = 0; i < (int)BadStatus.Max - 1; i++)
            if (weapon.hasEffect(WeaponEffect.Fire + i) || blow == BadStatus.Fire + i) addBadStatus(BadStatus.Fire + i, amount * rate);
    }

    /// <summary>The damage of a player's blow. It also draws the enemy's attention, fills the player's gauges and costs the enemy its footing.</summary>
    float calculateDamage(Player player, AttackWork attack, CollisionData data, float levelRate, bool isCritical)
    {
        // Five points a hit, which addAggro caps at 100; searchTarget weighs them against nearness
        // when it chooses among the players.
        addAggro(player.playerIndex, HatePerHit);
        if (!player.isNPC) GameManager.Instance?.resetAttackHitTimer();
        float gain = data.MPAddRate * (1 + effectRate(attack.weaponItem, WeaponEffect.Concentrate)) * attack.rate3;
        player.onAttackHitMP(isGuarding ? gain / 2 : gain);
        if (!isGuarding)
        {
            shakeFor(player);
            // Companions never wear down the footing, and neither does a blow that lands while one
            // of these two statuses holds.
            if (!player.isNPC && !isTempStatusOld(CharacterStatus.NoDurabilityCalc | CharacterStatus.Damage))
                durability -= data.DurabilityDamage * durabilityDamageRate * attack.rate3;
        }
        // An accessory raises the critical rate itself: with 0.1 it is 1.3 * 1.1 = 1.43.
        float critical = isCritical ? CriticalRate * (1 + (attack.subItem?.getAccessoryEffectRate(AccessoryEffect.Critical) ?? 0)) : 1;
        return ParameterMaster.getDamageToEnemy(attack.powerRate * attack.rate2, data.BaseDamage, 0, 0, levelRate) * attack.rate3 * critical
            * (player.isNPC ? AllyRate : 1);
    }

    /// <summary>Adds what the weapon's effects add to each blow: further slashes, or an explosion.</summary>
    bool useSkill(Player player, ItemData weapon, AttackWork attack, Vector3 point)
    {
        // Levels count from 1 and the requests from 0, hence the minus one. A weapon with both
        // effects only slashes. The result true also mutes the usual hit sound in receiveHit.
        if (weapon.getEffectLevel(WeaponEffect.Slash) is > 0 and var slashes)
        {
            SEManager.Instance?.RequestSE(SE.hit);
            player.requestExSlash(point, this, attack, slashes - 1);
            return true;
        }
        if (weapon.getEffectLevel(WeaponEffect.Bomb) is not (> 0 and var blast)) return false;
        SEManager.Instance?.RequestSE(SE.blast);
        player.applyWeaponSkillBomb(point, attack, blast - 1);
        return true;
    }

    static void shakeFor(Player? player)
    {
        if (GameManager.Instance is { gameCamera: { } camera } game && player != null && player == game.primaryPlayer)
            camera.RequestCameraShake(BlowShake, ShakeTime);
    }

    /// <summary>A weapon's own element is seen in its hits, before that of the blow.</summary>
    static AttackElement elementOf(ItemData? weapon, HitInfo hit)
    {
        // With several elements on the weapon the first in enum order wins; with none, or no
        // weapon, the blow's own is shown.
        for (int i = 0; i < (int)BadStatus.Max - 1; i++) if (weapon?.hasEffect(WeaponEffect.Fire + i) == true) return AttackElement.Fire + i;
        return hit.element;
    }

    void showDamage(AttackElement element, int damage, bool isCritical, Vector3 point)
    {
        var status = HitInfo.statusOf(element);
        var color = ColorResource.ElementColors.of(status);
        // Only the flash is swapped for the warm tint; the number keeps the colour of its status.
        setColor(status == BadStatus.None ? warmth : color, FlashFrames);
        GameView.Instance?.requestNumber(point, damage, color, isCritical ? 1.15f : 1.1f, mark: isCritical ? 2 : 0);
    }

    /// <summary>Elements have hits of their own.</summary>
    void showHit(HitInfo hit, CollisionData data, AttackElement element, bool isFlipped, Vector3 point)
    {
        if (GameManager.Instance is not { } game || data.Effect == HitEffectKind.None) return;
        if (data.Effect != HitEffectKind.Slash)
        {
            game.requestBlow(besideHero(point, game.primaryPlayer), element, data.BaseDamage);
            return;
        }
        float angle = hit.effectAngle + (isFlipped ? MathF.PI : 0);
        if (HitInfo.statusOf(element) is not BadStatus.None and var status) game.requestHitEffect(point, angle, HitSprite.Element, (int)status - 1);
        else game.requestHitEffect(point, angle, HitSprite.Plain);
    }

    /// <summary>A burst on the hero would hide him, so it is moved towards his victim.</summary>
    Vector3 besideHero(Vector3 point, Player? hero)
    {
        if (!hero.Exists()) return point;
        Vector3 off = (point - hero.cog) with { Z = 0 }, way = (cog - hero.cog) with { Z = 0 };
        // Closer than one unit to each other, the two give no usable direction, so the side the
        // hero faces is taken.
        way = way.LengthSquared() > 1 ? Vector3.Normalize(way) : new(hero.isFlip ? -1 : 1, 0, 0);
        // The distance grows from 36 beside or below him to 48 straight above, where his head is
        // in the way.
        float clear = ClearOfHero + OverHisHead * Math.Max(way.Y, 0);
        // With the hero at (0, 0) and the enemy at (30, 0), a point at (20, 0) is too close and
        // moves to (36, 0). Its own Z is kept.
        return off.Length() >= clear ? point : (hero.cog + way * clear) with { Z = point.Z };
    }
}
