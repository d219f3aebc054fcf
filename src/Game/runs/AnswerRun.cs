using app.gui;
using Steps = System.Collections.Generic.IEnumerable<int>;

namespace app.debug;

/// <summary>Whether the game still answers, whatever has happened: who wants to play on gets out of all that is open, walks, and looks into his bag.</summary>
static class AnswerRun
{
    const int Beat = 30;
    const float Step = 8;

    static readonly string[] wishes = ["AttackA", "AttackA", "AttackA", "AttackB", "AttackB", "Pause"];

    static Player? hero => GameManager.Instance?.primaryPlayer;

    /// <summary>Nothing lies between him and the hero.</summary>
    static bool isPlaying => GUIScreen.top == null && !SystemManager.current.isAwaitAreaChange && hero is { isDead: false }
        && GameManager.Instance is { isPause: false, restrictInput: false }
        && GUIManager.Instance is { Message.Object.Active: false, MessageMini.Object.Active: false };

    public static void register() =>
        RunCommands.add("answers", line => { int most = line.frames(1); return run => answer(line, run.world.Devices, most); });

    static Steps answer(RunLine line, Devices devices, int most)
    {
        var (hasWalked, hasLooked) = (false, false);
        for (int i = 0; !hasLooked || !isPlaying; i += Beat)
        {
            if (i >= most) throw line.fault($"the game answers no more: {World.Current.Scene?.Name}, {GUIScreen.top?.Object.Name ?? "no screen"}");
            Vector3? place = isPlaying ? hero!.position : null;
            if (place == null) devices.Play(wishes[RandomUtil.range(RandomUtil.shared, 0, wishes.Length)], 2);
            else if (hasWalked) devices.Play("Pause", 2);
            else devices.PlayMove(VectorMath.unit(RandomUtil.range(RandomUtil.shared, -MathF.PI, MathF.PI)).AsVector2(), Beat);
            foreach (int step in RunCommands.waitSteps(Beat)) yield return step;
            hasWalked |= place is { } before && isPlaying && VectorMath.distance2D(hero!.position, before) > Step;
            hasLooked |= hasWalked && GUIScreen.top != null;
        }
    }
}
