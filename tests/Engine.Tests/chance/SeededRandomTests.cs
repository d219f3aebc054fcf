/// <summary>
/// Pins down the numbers that SeededRandom draws: the sequence for a known seed, how it resumes
/// from a saved State, and the edges of a range. The minimum can be drawn, the maximum can't,
/// except that equal edges give that one number.
/// </summary>
public class SeededRandomTests
{
    [Fact]
    public void A_seed_gives_the_sequence_that_saved_floors_and_items_rely_on()
    {
        var random = new SeededRandom(1234567);

        // The first outputs of the published generator for this seed, cut to 31 bits.
        Assert.Equal([(int)(6457827717110365317UL >> 33), (int)(3203168211198807973UL >> 33), (int)(9817491932198370423UL >> 33)],
            new[] { random.Next(), random.Next(), random.Next() });

        var twin = new SeededRandom { State = random.State };
        Assert.Equal(random.NextDouble(), twin.NextDouble());
        Assert.NotEqual(new SeededRandom().Next(), new SeededRandom().Next());
    }

    [Theory]
    [InlineData(3, 3)]
    [InlineData(-2, 3)]
    [InlineData(int.MinValue, int.MaxValue)]
    public void A_range_is_filled_to_its_edges_and_never_left(int min, int max)
    {
        var random = new SeededRandom(7);
        var drawn = Enumerable.Range(0, 1000).Select(_ => random.Next(min, max)).ToList();

        Assert.All(drawn, n => Assert.True(n >= min && (n < max || min == max)));
        // The width is 0, 5 and 2^32 - 1 for the three cases, clamped to 1, 5 and 1000; as an int
        // the last would overflow. The fixed seed keeps the draws the same in each run.
        Assert.Equal(Math.Clamp((long)max - min, 1, 1000), drawn.Distinct().Count());
        Assert.Throws<ArgumentOutOfRangeException>(() => random.Next(1, 0));
    }
}
