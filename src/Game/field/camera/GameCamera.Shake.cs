namespace app.vfx;

public sealed partial class GameCamera
{
    CameraShakeKind shakeKind;
    float shakeTime, shakePower;

    /// <summary>A shorter shake never takes the place of one that would last longer, however strong it is.</summary>
    public void RequestCameraShake(float power, float time, CameraShakeKind kind = CameraShakeKind.Random)
    {
        if (shakeTime <= time) (shakePower, shakeTime, shakeKind) = (power, time, kind);
    }

    Vector3 shake()
    {
        if (shakeTime <= 0) return default;
        shakeTime -= DeltaTimeController.global;
        float power = shakePower * SystemManager.config.getValue(ConfigVolume.CameraShake);
        if (shakeKind == CameraShakeKind.Vertical) return new(0, power * MathF.Sin(100 * shakeTime), 0);
        return VectorMath.unit(RandomUtil.range(RandomUtil.looks, 0, MathF.Tau)) * power;
    }
}
