/*
 * Asks the game camera for a shake; without a manager or camera, nothing happens.
 */
namespace app;

public sealed class CameraShakeAction(float power, float time, CameraShakeKind kind = CameraShakeKind.Random) : RepeatedAction
{
    protected override void request() => GameManager.Instance?.gameCamera?.RequestCameraShake(power, time, kind);
}
