namespace app;

/// <summary>Chooses who comes out of a place's roster.</summary>
public static class EnemyContainer
{
    /// <summary>
    /// The rows of the roster that fit: whoever has one of the wished flags, else anybody whose reward is left, else the cheapest. Nobody rooted
    /// comes where the wish names Fixed.
    /// </summary>
    public static List<int> collectCandidates(EnemyWork[] works, CharacterFlags wish, int maxRatio, int excludeMask, EnemyLayer layer)
    {
        var fitting = Enumerable.Range(0, works.Length).Where(fits).ToList();
        var flags = wish & ~CharacterFlags.Fixed;
        var wished = flags == CharacterFlags.None ? fitting : fitting.FindAll(i => kindOf(i).hasFlag(flags));
        if (wished.Count > 0) return wished;
        return fitting.Count > 0 || works.Length == 0 ? fitting : [Enumerable.Range(0, works.Length).MinBy(i => kindOf(i).Ratio)];

        EnemyKind kindOf(int i) => EnemyKind.of(works[i].Enemy);

        bool fits(int i) => !(wish & kindOf(i).Flags).HasFlag(CharacterFlags.Fixed) && (excludeMask >> i & 1) == 0 && kindOf(i).Ratio <= maxRatio
            && (works[i].Layer == EnemyLayer.None || works[i].Layer == layer);
    }
}
