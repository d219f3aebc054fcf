namespace app;

/// <summary>Sprites by set and index, such as all eyes and all hair.</summary>
public sealed class SpriteHolder(params Sprite[][] sets)
{
    public int getSpriteCount(int set) => sets[set].Length;

    /// <summary>What is missing is seen, and told in the log.</summary>
    public Sprite getSprite(int set, int index)
    {
        if ((uint)set < (uint)sets.Length && (uint)index < (uint)sets[set].Length) return sets[set][index];
        Log.Warn("Sprites", $"There is no sprite {set}|{index}.");
        return Sprite.Missing;
    }
}
