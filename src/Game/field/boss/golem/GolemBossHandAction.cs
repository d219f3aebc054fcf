/*
 * Raises both hands, then breaks the ground open in seven rows, one timer pacing it all. The first
 * update sends the hands into Attack, the blow and the first row come 40 frames later, and the
 * other rows follow every 20, so the last breaks at about frame 160. start resets the whole count,
 * so the action can run again.
 */
namespace app;

/// <summary>Both hands strike the ground, and it breaks open in rows that come toward whoever stands before the hill.</summary>
public sealed class GolemBossHandAction : GolemAction
{
    const float RaiseFrames = 40, RowFrames = 20, Cell = SceneObjectUtil.CellSize;
    const int Rows = 7, HalfWidth = 6, FirstRow = 5;

    float timer;
    int row;
    bool isRaised, impactPlayed;

    public override void start()
    {
        base.start();
        (timer, row, isRaised, impactPlayed) = (0, 0, false, false);
    }

    public override void update()
    {
        timer -= getDeltaTime();
        if (timer > 0) return;
        if (!isRaised)
        {
            (isRaised, timer) = (true, RaiseFrames);
            for (int hand = 0; hand < golemBoss.hands.Length; hand++) golemBoss.setHandState(hand, GolemHandState.Attack);
            return;
        }
        if (!impactPlayed) strike();
        timer = RowFrames;
        breakRow();
        // row goes up after the row is broken, so rows 0 to 6 run, from cell 5 down to cell -1.
        isFinished = ++row >= Rows;
    }

    void strike()
    {
        impactPlayed = true;
        foreach (var hand in golemBoss.hands) hand.shakeGround(24, CameraShakeKind.Vertical);
    }

    void breakRow()
    {
        // Twelve cells, centred from -5.5 to 5.5 cells about the middle. Adding row shifts the
        // look by one each time: the leftmost cell takes looks 0, 1, 2, then 0 again.
        for (int i = -HalfWidth; i < HalfWidth; i++)
            golemBoss.requestBullet(Glinarz.eruptions[(i + HalfWidth + row) % 3], new(Cell * i + Cell / 2, Cell * (FirstRow - row) + Cell / 2, 0), 0);
    }
}
