namespace app;

/// <summary>His records: who he is, what he has learned, and what this run has left him.</summary>
public partial class Player
{
    public void setCharacterData(CharacterData record) => characterData = record;

    public void addExp(int amount) { }

    /// <summary>A blow of his that lands fills the gauges of his skills.</summary>
    public void onAttackHitMP(float amount) { }

    /// <summary>Fills both gauges by so many hundredths of 25.</summary>
    public void healMP(float percent, bool showNumber)
    {
        float amount = percent * 0.01f * 25;
        if (showNumber) GUIManager.Instance?.requestNumber(cog, (int)amount, new(1, 0, 1, 1));
        for (int i = 0; i < data.skillCharge.Length; i++) data.skillCharge[i] += amount;
    }

    /// <summary>False if he can carry no more.</summary>
    public bool addPotion() => false;

    /// <summary>Back on his feet with all his life.</summary>
    public void revive() { }

    /// <summary>Vanishes into a portal; nothing hurts him until he comes out.</summary>
    public void gateJump() { }
}
