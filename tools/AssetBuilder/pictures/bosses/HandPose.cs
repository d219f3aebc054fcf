/// <summary>
/// How a giant's hand is held, seen from the front, in pixels. Palm: how high its middle lies, and half its height. Fingers: how far below
/// the palm's middle their first joints and their tips lie, and how far neighbours are apart there. Then the thumb's tip, for a hand on the right.
/// </summary>
public readonly record struct HandPose(float Palm, float High, float Joint, float Gap, float Tip, float Fan, float ThumbX, float ThumbY,
    bool Open = false, bool Lit = false, int Raised = -1)
{
    public HandPose Toward(HandPose next, float share) => next with
    {
        Palm = float.Lerp(Palm, next.Palm, share),
        High = float.Lerp(High, next.High, share),
        Joint = float.Lerp(Joint, next.Joint, share),
        Gap = float.Lerp(Gap, next.Gap, share),
        Tip = float.Lerp(Tip, next.Tip, share),
        Fan = float.Lerp(Fan, next.Fan, share),
        ThumbX = float.Lerp(ThumbX, next.ThumbX, share),
        ThumbY = float.Lerp(ThumbY, next.ThumbY, share),
    };
}
