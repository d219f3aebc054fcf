namespace app;

/// <summary>The deeds that achievements count, and which achievements were reported.</summary>
public sealed class AchievementReporter : SaveRecord
{
    /// <summary>Bit n is set once <see cref="AchievementId"/> n was reported.</summary>
    public int unlockedMask { get; set; }

    public int defeatCount { get; private set; }

    /// <summary>The best slime-fever score.</summary>
    public int highScore { get; private set; }

    public void addDefeat() => defeatCount++;
    public void setHighScore(int value) => highScore = value;

    protected override void readBody(BinaryReader reader)
    {
        unlockedMask = reader.ReadInt32();
        defeatCount = reader.ReadInt32();
        highScore = reader.ReadInt32();
    }

    protected override void writeBody(BinaryWriter writer)
    {
        writer.Write(unlockedMask);
        writer.Write(defeatCount);
        writer.Write(highScore);
    }
}
