static class Garbage
{
    /// <summary>
    /// At least one of so many rounds allocates nothing: a list may still grow once, on a rare turn, but what is made in each round would always show.
    /// </summary>
    public static void expectNone(int rounds, Action round) => Assert.Contains(0, Enumerable.Range(0, rounds).Select(_ =>
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        round();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }));
}
