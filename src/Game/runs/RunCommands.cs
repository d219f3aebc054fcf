using Steps = System.Collections.Generic.IEnumerable<int>;

namespace app.debug;

/// <summary>
/// What the words of a written run do. A command checks its words before the run begins and gives back its flow, which yields once for
/// every step that it takes. Parts of the game add their own.
/// </summary>
public static class RunCommands
{
    public delegate Steps Flow(Run run);

    static readonly Dictionary<string, Func<RunLine, Flow>> commands = new()
    {
        ["wait"] = line => { int steps = line.frames(1); return _ => waitSteps(steps); },
        ["press"] = press,
        ["key"] = line => hold<KeyCode>(line, static (devices, key, down) => devices.Press(key, down)),
        ["pad"] = line => hold<PadButton>(line, static (devices, button, down) => devices.Press(button, down)),
        ["move"] = line =>
        {
            var (direction, steps) = (new Vector2(line.value(1), line.value(2)), line.frames(3));
            return run => { run.world.Devices.PlayMove(direction, steps); return waitSteps(steps); };
        },
        ["click"] = line => { var place = new Vector2(line.value(1), line.value(2)); return run => click(run, place); },
        ["pull"] = line =>
        {
            var (from, to, steps) = (new Vector2(line.value(1), line.value(2)), new Vector2(line.value(3), line.value(4)), line.frames(5));
            return run => pull(run, from, to, steps);
        },
        ["mash"] = line => { int steps = line.frames(1); return run => mash(run, steps); },
        ["type"] = line => run => { run.world.Devices.Text.Type(line.rest); return waitSteps(1); },
        ["until"] = line =>
        {
            int at = isComparison(line.word(2)) ? 3 : 2;
            var (name, comparison, wanted, most) = (line.word(1), at == 3 ? line.word(2) : "==", line.word(at), line.frames(at + 1));
            return run => until(line, () => RunState.holds(read(line, name), comparison, wanted), most, () => $"{name} is {read(line, name)}");
        },
        ["expect"] = expect,
        ["keep"] = line => run => { run.kept[line.word(1)] = read(line, line.word(1)); return waitSteps(0); },
        ["allow"] = line => run => { run.allow(line.rest); return waitSteps(0); },
        ["picture"] = line => run => { run.picture(line.word(1)); return waitSteps(0); },
        ["pictures"] = line => { int steps = line.frames(1); return run => { run.pictureInterval = steps; return waitSteps(0); }; },
        ["state"] = line => run => { RunState.save(run.fileFor(line.word(1) + ".json")); return waitSteps(0); },
        ["quit"] = _ => run => { run.quit(); return waitSteps(0); },
    };

    /// <summary>A line is read when the run is loaded, so a wrong word is found before the first step.</summary>
    public static void add(string name, Func<RunLine, Flow> command) => commands[name] = command;

    public static Flow read(RunLine line) =>
        commands.TryGetValue(line.command, out var command) ? command(line) : throw line.fault($"no command is named '{line.command}'");

    public static Steps waitSteps(int steps)
    {
        for (int i = 0; i < steps; i++) yield return i;
    }

    /// <summary>Waits for something that must happen within so many steps.</summary>
    public static Steps until(RunLine line, Func<bool> condition, int most, Func<string> found)
    {
        for (int i = 0; !condition(); i++)
        {
            if (i >= most) throw line.fault($"did not come true in {most} frames: {found()}");
            yield return i;
        }
    }

    static Flow press(RunLine line)
    {
        var (action, steps) = (line.word(1), line.frames(2, 1));
        return run =>
        {
            if (!run.world.Devices.Bindings.Has(action)) throw line.fault($"no action is named '{action}'");
            run.world.Devices.Play(action, steps);
            return waitSteps(steps);
        };
    }

    static Flow hold<T>(RunLine line, Action<Devices, T, bool> press) where T : struct, Enum
    {
        if (!Enum.TryParse(line.word(1), out T button)) throw line.fault($"no {typeof(T).Name} is named '{line.word(1)}'");
        int steps = line.frames(2, 1);
        return hold;

        Steps hold(Run run)
        {
            press(run.world.Devices, button, true);
            foreach (int step in waitSteps(steps)) yield return step;
            press(run.world.Devices, button, false);
        }
    }

    static Vector2 onScreen(Run run, Vector2 place) =>
        new(place.X / 1280 * run.world.Screen.Width, run.world.Screen.Height - place.Y / 720 * run.world.Screen.Height);

    /// <summary>The mouse goes down at one place, is at the other within ten steps, and stays there.</summary>
    static Steps pull(Run run, Vector2 from, Vector2 to, int steps)
    {
        for (int i = 0; i < steps; i++)
        {
            var pixel = onScreen(run, Vector2.Lerp(from, to, Math.Min(i / 10f, 1)));
            run.world.Devices.PointAt(pixel);
            run.world.Devices.Touch(0, pixel, true, DeviceKind.Mouse);
            yield return i;
        }
        run.world.Devices.Touch(0, onScreen(run, to), false, DeviceKind.Mouse);
    }

    static Steps click(Run run, Vector2 place)
    {
        var pixel = onScreen(run, place);
        run.world.Devices.PointAt(pixel);
        yield return 0;
        run.world.Devices.Touch(0, pixel, true, DeviceKind.Mouse);
        yield return 1;
        run.world.Devices.Touch(0, pixel, false, DeviceKind.Mouse);
        yield return 2;
    }

    /// <summary>Somebody who doesn't know the game hits whatever is there.</summary>
    static Steps mash(Run run, int steps)
    {
        string[] actions = ["AttackA", "AttackA", "AttackB", "SkillA", "SkillB", "Dodge", "Potion", "Special", "Pause", "Select"];
        for (int i = 0; i < steps; i++)
        {
            int wish = draw(0, 60);
            if (wish < actions.Length) run.world.Devices.Play(actions[wish], draw(1, 20));
            else if (wish < 14) run.world.Devices.PlayMove(new(draw(-1, 2), draw(-1, 2)), draw(1, 40));
            else if (wish < 16)
                foreach (int step in click(run, new(draw(0, 1280), draw(0, 720))))
                {
                    i++;
                    yield return step;
                }
            yield return i;
        }

        static int draw(int least, int end) => RandomUtil.range(RandomUtil.shared, least, end);
    }

    static bool isComparison(string word) => word is "==" or "!=" or "<" or ">" or "<=" or ">=";

    static Flow expect(RunLine line)
    {
        var (name, comparison, wanted) = (line.word(1), line.word(2), line.word(3));
        if (!isComparison(comparison)) throw line.fault($"'{comparison}' compares nothing");
        return run =>
        {
            string found = read(line, name), compared = wanted;
            if (wanted == "kept" && !run.kept.TryGetValue(name, out compared!)) throw line.fault($"nothing was kept: 'keep {name}' has to come first");
            return RunState.holds(found, comparison, compared) ? waitSteps(0) : throw line.fault($"{name} is {found}");
        };
    }

    /// <summary>Scenes offer values of their own, so a name is looked up when it is needed.</summary>
    static string read(RunLine line, string name) => RunState.has(name) ? RunState.read(name) : throw line.fault($"the game has no value named '{name}'");
}
