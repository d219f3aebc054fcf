namespace app;

/// <summary>Opens his mouth: once, or again and again as long as the state lasts.</summary>
public sealed class PlayerTalkAction(bool loop) : PlayerAction
{
    public const float TALK_INTERVAL = 20;
    float timer;

    public override void start()
    {
        isBackground = loop;
        base.start();
        timer = 0;
        if (loop) return;
        player.setLipSync();
        isFinished = true;
    }

    public override void update()
    {
        timer -= getDeltaTime();
        if (timer > 0) return;
        timer += TALK_INTERVAL;
        player.setLipSync();
    }
}
