namespace app;

/// <summary>Draws the bow, standing or walking, and holds it drawn as long as the state lasts.</summary>
public sealed class BowDrawAction : PlayerAction
{
    const float FadeFrames = 4;

    int clip;
    bool walks, isDrawn;

    public BowDrawAction() => isBackground = true;

    public override void start()
    {
        base.start();
        player.flipScale(player.getDirection2() == Direction2.Left);
        (clip, walks, isDrawn) = (0, player.isMoveInput, false);
    }

    public override void update()
    {
        isDrawn |= player.getChargeRate() >= 1 || player.isMoveInput != walks;
        int wanted = (isDrawn, player.isMoveInput) switch
        {
            (false, false) => AnimatorHashes.DrawBow,
            (false, true) => AnimatorHashes.DrawRunBow,
            (true, false) => AnimatorHashes.WaitBow,
            _ => AnimatorHashes.RunBow,
        };
        if (wanted != clip) animator?.CrossFade(clip = wanted, FadeFrames);
    }
}
