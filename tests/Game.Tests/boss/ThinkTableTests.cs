/// <summary>
/// Checks how a table picks a boss's next act from weighted moments: select returns an act as a
/// number, or Waiting during a pause, or Nothing when no entry may start. Time passes only through
/// update, so the tests step over each limit exactly. xUnit builds the class anew for each test, so
/// every one starts with an empty table.
/// </summary>
public class ThinkTableTests
{
    enum Act { Wait, Punch, Throw, Quake }

    readonly ThinkTable table = new();

    int next(PhaseLevel phase = PhaseLevel.Level1) => table.select(phase);

    [Fact]
    public void An_entry_plays_its_steps_with_its_pauses_and_then_rests()
    {
        table.addEntry(PhaseLevel.Level1, ThinkGroup.Group0, 240).addState(Act.Throw).addWait(50).addState(Act.Punch);
        Assert.Equal((int)Act.Throw, next());
        Assert.Equal(ThinkTable.Waiting, next());
        table.update(49);
        Assert.Equal(ThinkTable.Waiting, next(PhaseLevel.Level3));
        // 49 + 1 = 50: the pause ends with this very update, as the rest of 240 does below.
        table.update(1);
        Assert.Equal((int)Act.Punch, next(PhaseLevel.Level3)); // what has begun is brought to its end
        Assert.Equal(ThinkTable.Nothing, next());
        table.update(239);
        Assert.Equal(ThinkTable.Nothing, next());
        table.update(1);
        Assert.Equal((int)Act.Throw, next());
    }

    [Fact]
    public void Only_what_fits_the_moment_is_chosen()
    {
        bool isNear = false;
        table.addEntry(PhaseLevel.Level1, ThinkGroup.Group0, 1).addState(Act.Punch).setCondition(() => isNear);
        table.addEntry(PhaseLevel.Level2 | PhaseLevel.Level3, ThinkGroup.Group1, 1).addState(Act.Quake);
        Assert.Equal(ThinkTable.Nothing, next());
        Assert.Equal((int)Act.Quake, next(PhaseLevel.Level3));
        // Drops the Quake entry just begun, so that the next choice is free.
        table.abort();
        isNear = true;
        Assert.Equal((int)Act.Punch, next());
    }

    [Fact]
    public void What_was_broken_off_may_come_again_at_once()
    {
        table.addEntry(PhaseLevel.Level1, ThinkGroup.Group0, 240).addState(Act.Throw).addState(Act.Punch);
        Assert.Equal((int)Act.Throw, next());
        table.abort();
        // Without the abort, Punch would come next and then a rest of 240.
        Assert.Equal((int)Act.Throw, next());
    }
}
