namespace Engine;

/// <summary>How a tween goes from its start to its end. The numbers stand in authored data.</summary>
public enum Curve
{
    Unset, Linear,
    InSine, OutSine, InOutSine, InQuad, OutQuad, InOutQuad, InCubic, OutCubic, InOutCubic, InQuart, OutQuart, InOutQuart, InQuint, OutQuint, InOutQuint,
    InExpo, OutExpo, InOutExpo, InCirc, OutCirc, InOutCirc, InElastic, OutElastic, InOutElastic, InBack, OutBack, InOutBack, InBounce, OutBounce, InOutBounce,
    /// <summary>There and back again; the other three grow, fade, or both.</summary>
    Flash, InFlash, OutFlash, InOutFlash,
}
