/*
 * Lets one enemy at a time attack: tryGrant hands the slot over, and update, called with the
 * frames passed, takes it back once its holder is gone, dead, inactive or no longer attacking.
 */
namespace app;

/// <summary>The right to attack. It rests for a while between two holders.</summary>
sealed class AttackSlot(float rest)
{
    const float ShortestHold = 10;
    float cooldown;
    Enemy? holder;

    public bool isHeldBy(Enemy enemy) => holder == enemy;

    public bool tryGrant(Enemy enemy)
    {
        if (holder != null || cooldown > 0) return false;
        (holder, cooldown) = (enemy, ShortestHold);
        return enemy.hasAttackPermission = true;
    }

    public void update(float frames)
    {
        // The holder isn't looked at until the cooldown has run out, so a fresh grant has ten
        // frames to become an attack.
        if (cooldown > 0) cooldown -= frames;
        else if (holder != null && !(holder.Exists() && !holder.isDead && holder.isAttack && holder.Object.IsActiveInScene))
        {
            holder.timerSetting = cooldown = rest;
            holder = null;
        }
    }
}
