/// <summary>
/// Feeds raw key and touch changes into a world's Devices and reads back what the game sees after
/// each step. Changes wait until a step takes them in, so the tests press first, then step, then
/// ask. xUnit makes a new instance for each test, so no key stays down from one to the next.
/// </summary>
public class DeviceTests
{
    readonly World world = new();

    void Steps(int count) { for (int i = 0; i < count; i++) world.Step(); }

    [Fact]
    public void A_short_press_between_two_steps_is_held_for_one()
    {
        world.Devices.Bindings.Bind("AttackA", [KeyCode.J]);
        world.Devices.Press(KeyCode.J, true);
        world.Devices.Press(KeyCode.J, false);
        Steps(1);
        Assert.True(world.Devices.IsHeld("AttackA"));
        Steps(1);
        Assert.False(world.Devices.IsHeld("AttackA"));
        // Played for two steps: still held after the second, let go in the third.
        world.Devices.Play("AttackA", 2);
        Steps(2);
        Assert.True(world.Devices.IsHeld("AttackA"));
        Steps(1);
        Assert.False(world.Devices.IsHeld("AttackA"));
    }

    [Fact]
    public void Quick_taps_count_one_by_one_also_while_pictures_take_long()
    {
        var held = new List<bool>();
        // Each round queues a release and a press before its first step. With 4 steps that gives
        // false, true, true, true: the release gets a step of its own, or the two taps would look
        // like one long press.
        foreach (int steps in new[] { 1, 4, 4 })
        {
            foreach (bool down in new[] { false, true })
            {
                world.Devices.Press(KeyCode.S, down);
                world.Devices.Touch(0, default, down);
            }
            for (int i = 0; i < steps; i++)
            {
                world.Step();
                held.Add(world.Devices.IsHeld(KeyCode.S));
                Assert.Equal(held[^1], world.Devices.Touches[0].IsPressed);
            }
        }
        Assert.Equal([true, false, true, true, true, false, true, true, true], held);
    }

    [Fact]
    public void Of_two_opposite_keys_the_last_one_counts()
    {
        (KeyCode key, bool down, float x)[] presses = [(KeyCode.D, true, 1), (KeyCode.A, true, -1), (KeyCode.D, false, -1), (KeyCode.Right, true, 1), (KeyCode.Right, false, -1)];
        // A stays down from the second entry on, so letting go of Right falls back to -1, not to
        // 0.
        foreach (var (key, down, x) in presses)
        {
            world.Devices.Press(key, down);
            Steps(1);
            Assert.Equal(new(x, 0), world.Devices.Move);
        }
    }
}
