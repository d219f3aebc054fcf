namespace app;

/// <summary>The run state of a party member. No file of its own: the suspend record takes what it needs.</summary>
public sealed class PlayerData : SaveRecord
{
    /// <summary>Stands for "as many as there can be": the player clamps them to its maximum.</summary>
    public const int FullHp = int.MaxValue;

    public int hp { get; set; }

    /// <summary>The charge gauges of skill A and skill B.</summary>
    public float[] skillCharge { get; } = new float[2];

    /// <summary>The special gauge, full at 100.</summary>
    public float special { get; set; }

    public int potions { get; private set; }

    public void reset() => restore(1, 0);

    /// <summary>Starts a run with this much life and these potions, and with empty gauges.</summary>
    public void restore(int hp, int potions)
    {
        (this.hp, this.potions, special) = (hp, potions, 0);
        Array.Clear(skillCharge);
    }

    public void setPotions(int n) => potions = n;

    public void usePotion()
    {
        if (potions > 0) potions--;
    }

    public bool addPotion(int max)
    {
        if (potions == max) return false;
        potions++;
        return true;
    }

    protected override void readBody(BinaryReader reader) { }

    protected override void writeBody(BinaryWriter writer) { }
}
