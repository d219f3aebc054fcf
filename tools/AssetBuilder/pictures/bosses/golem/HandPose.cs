/// <summary>
/// How a giant's hand is held, seen from the front, in pixels. Palm: how high its middle lies, and half its height. Fingers: how far below
/// the palm's middle their first joints and their tips lie, and how far neighbours are apart there. Then the thumb's tip, for a hand on the right.
/// </summary>
public readonly record struct HandPose(float Palm, float High, float Joint, float Gap, float Tip, float Fan, float ThumbX, float ThumbY,
    bool Open = false, bool Lit = false, int Raised = -1);
