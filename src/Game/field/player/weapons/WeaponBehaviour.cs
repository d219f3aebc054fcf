namespace app;

/// <summary>
/// What a kind of weapon lets the hero do. Each kind is a class in this folder and a row in <see cref="Player"/>'s table.
/// <list type="bullet">
/// <item>The constructor adds the weapon's attacks and skills to the hero's states, built once; every one ends with his gotoWait.</item>
/// <item>The hero asks for a state after he has taken the weapon into his hand, so his currentWeapon is the one that strikes.</item>
/// <item>What a behaviour keeps for itself is set when a state is entered and let go when it is left.</item>
/// </list>
/// </summary>
public abstract class WeaponBehaviour(Player owner)
{
    protected Player owner { get; } = owner;

    /// <summary>How many attacks can be made in a row before the weapon must gather; 0 for no limit.</summary>
    public int cooldownCount { get; protected init; }
    public bool hasCooldown() => cooldownCount > 0;

    public abstract PlayerStateId attackStateId();

    /// <summary>The skill of the first hand, and that of the second.</summary>
    public abstract PlayerStateId skillStateId();
    public virtual PlayerStateId skill2StateId() => PlayerStateId.Skill2_Sword;

    /// <summary>Goes on with a chain of blows by itself; false leaves it at <see cref="attackStateId"/>.</summary>
    public virtual bool comboAttack() => false;

    /// <summary>Enters the blow that follows the present one, or the first.</summary>
    protected bool chain(ReadOnlySpan<PlayerStateId> blows)
    {
        int now = blows.IndexOf((PlayerStateId)owner.getCurrentStateID());
        owner.setState(blows[(now + 1) % blows.Length]);
        return true;
    }
}
