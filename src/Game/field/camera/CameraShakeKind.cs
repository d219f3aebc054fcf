/*
 * Random shakes in a new direction each frame, Vertical along a sine of the time left.
 */
namespace app.vfx;

public enum CameraShakeKind { Random, Vertical }
