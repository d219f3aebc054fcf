namespace app;

/// <summary>Draws the bow, standing or walking, and holds it drawn as long as the state lasts. A fade from a hanging arm would whirl it about him.</summary>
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
        (clip, walks, isDrawn) = (0, player.isWalking, false);
        update(); // after a roll the next one comes a frame later, and the bow would dangle from his arm until then
    }

    public override void update()
    {
        isDrawn |= player.getChargeRate() >= 1 || player.isWalking != walks;
        int wanted = (isDrawn, player.isWalking) switch
        {
            (false, false) => AnimatorHashes.DrawBow,
            (false, true) => AnimatorHashes.DrawRunBow,
            (true, false) => AnimatorHashes.WaitBow,
            _ => AnimatorHashes.RunBow,
        };
        if (wanted == clip) return;
        animator?.CrossFade(wanted, clip == 0 ? 0 : FadeFrames);
        clip = wanted;
    }
}
