/*
 * Three state ids in order: Start is 0, Loop 1, End 2.
 */
namespace app.bullet;

public enum CycloneState { Start, Loop, End }
