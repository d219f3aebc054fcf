public class FramePacerTests
{
    /// <summary>Plays for ten seconds: a picture takes some time to make, then the display shows it at its next refresh, or at once.</summary>
    /// <param name="unshown">So often the loop has gone round before without a picture, as it does while the player looks elsewhere.</param>
    static (int Steps, int LeastAtOnce, int MostAtOnce, int Pictures) Play(float says, float refresh, double millisecondsEach, int picturesPerSecond = 60, int unshown = 0)
    {
        var pacer = new FramePacer();
        long now = 5_000_000_000;
        while (unshown-- > 0) now += pacer.Next(now, says, picturesPerSecond).Wait + 1_000_000;
        long start = now, end = now + 10_000_000_000, each = (long)(millisecondsEach * 1_000_000);
        long period = refresh > 0 ? (long)(1_000_000_000 / refresh) : 0;
        int steps = 0, least = int.MaxValue, most = 0, pictures = 0;
        while (now < end)
        {
            var (wait, count) = pacer.Next(now, says, picturesPerSecond);
            now += wait + each;
            if (period > 0) now = start + ((now - start) / period + 1) * period;
            steps += count;
            if (pictures++ > 20) (least, most) = (Math.Min(least, count), Math.Max(most, count));
        }
        return (steps, least, most, pictures);
    }

    [Theory]
    [InlineData(60, 60, 4, 60, 600, 1)]
    [InlineData(59.94f, 59.94f, 4, 60, 599, 1)] // one picture is one step, not now and then two
    [InlineData(60, 0, 4, 60, 608, 1)] // a driver that never waits is found out
    [InlineData(60, 0, 15, 60, 608, 1)]
    [InlineData(60, 0, 20, 60, 600, 2)] // a slow one, or a driver that keeps pictures in store: time doesn't slow down
    [InlineData(0, 0, 4, 60, 600, 1)]
    [InlineData(144, 144, 2, 60, 600, 1)]
    [InlineData(60, 60, 20, 60, 600, 2)] // too slow: every other refresh is missed
    [InlineData(0, 0, 40, 60, 600, 3)]
    [InlineData(0, 0, 200, 60, 200, 4)] // much too slow: time is let go
    [InlineData(60, 60, 4, 30, 600, 2)]
    [InlineData(0, 0, 4, 30, 600, 2)]
    public void The_game_makes_sixty_steps_a_second_on_every_display(float says, float refresh, double each, int wanted, int steps, int most)
    {
        var played = Play(says, refresh, each, wanted);
        Assert.InRange(played.Steps, steps - 6, steps + 6);
        Assert.Equal(most, played.MostAtOnce);
        if (wanted == 30) Assert.InRange(played.Pictures, 295, 305);
    }

    [Theory]
    [InlineData(60, 20, 0, 2)] // every other refresh is missed
    [InlineData(59.8f, 4, 20, 1)] // the mouse has moved over the window while the player looked elsewhere
    public void Pictures_of_a_display_that_waits_are_equally_far_apart(float refresh, double each, int unshown, int steps)
    {
        var played = Play(refresh, refresh, each, unshown: unshown);
        Assert.Equal((steps, steps), (played.LeastAtOnce, played.MostAtOnce));
    }
}
