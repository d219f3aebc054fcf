/// <summary>
/// Steps particle systems in a world of their own and checks their three states, and how many
/// particles are drawn. Playing, emitting and living are separate: a spray can have stopped
/// emitting while its particles still fly. Life and Duration count in steps, and the default puff
/// throws three particles at its start.
/// </summary>
public class ParticleTests
{
    static readonly ParticleSettings puff = new() { Duration = 5, Bursts = [(0, 3)], Life = 10 };

    readonly World world = new();

    ParticleSystem Make(ParticleSettings settings, SceneObject? parent = null)
    {
        var made = new SceneObject("puff", parent);
        var system = made.Add(new ParticleSystem { Settings = settings });
        // The object is switched on last, when the system already has its settings.
        made.Active = true;
        return system;
    }

    int Drawn()
    {
        var batch = new Batch();
        // GetBelow gives one system for a root, so with a parent and a child that both spray,
        // three are counted and not six.
        foreach (var root in world.Roots) root.GetBelow<ParticleSystem>()?.Draw(batch);
        return batch.Count;
    }

    void Step(int steps)
    {
        for (int i = 0; i < steps; i++) world.Step();
    }

    [Fact]
    public void A_spray_knows_whether_it_plays_emits_and_lives_and_makes_nothing_inside_a_call()
    {
        var system = Make(puff);
        Assert.True(system is { IsPlaying: true, IsEmitting: true, IsAlive: true });
        Assert.Equal(0, Drawn());
        Step(2);
        Assert.Equal(3, Drawn());
        // Six steps are past the Duration of 5, but the particles live for 10.
        Step(4);
        Assert.True(system is { IsPlaying: true, IsEmitting: false, IsAlive: true });

        system.Pause();
        // 50 steps would outlast a Life of 10, so a pause must also stop the ageing.
        Step(50);
        Assert.True(system is { IsPlaying: false, IsEmitting: false, IsAlive: true });
        system.Play(); // goes on: what has been sprayed is not sprayed again
        Assert.True(system is { IsPlaying: true, IsEmitting: false });

        system.Play(); // a new run; those that live stay
        Step(1);
        // Three of the first run, not yet 10 steps old, and three of the new one.
        Assert.Equal(6, Drawn());
        Step(20);
        Assert.True(system is { IsPlaying: false, IsAlive: false });
    }

    [Fact]
    public void Weather_is_under_way_when_it_is_first_seen()
    {
        Make(new() { Loops = true, Rate = 0.5f, Life = 40, Passed = 40 });
        Step(1);
        // Passed lets 40 steps go by beforehand; at 0.5 a step, with a Life of 40, that makes 20.
        Assert.Equal(20, Drawn());
    }

    [Fact]
    public void Play_leaves_a_running_spray_alone_and_with_stop_reaches_those_below()
    {
        var parent = Make(puff with { Loops = true });
        var child = Make(puff with { Loops = true }, parent.Object);
        for (int i = 0; i < 4; i++)
        {
            parent.Play();
            world.Step();
        }
        // A Play that started over would have thrown three more with each call.
        Assert.Equal(3, Drawn());
        parent.Stop();
        Assert.True(parent is { IsEmitting: false, IsPlaying: true } && !child.IsEmitting);
        parent.SimulationSpeed = 0;
        Step(30);
        Assert.Equal(3, Drawn());

        parent.Object.Active = false;
        Assert.False(parent.IsAlive);
        // Play can't bring a system to life while its object is switched off.
        parent.Play();
        Assert.False(parent.IsAlive);
        parent.Object.Active = true;
        Assert.True(parent.IsEmitting && child.IsEmitting);
    }
}
