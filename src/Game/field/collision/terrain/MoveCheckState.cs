/*
 * Tells whether a MoveCheckRequest still awaits its answer; it starts Idle.
 */
namespace app;

public enum MoveCheckState { Idle, Waiting }
