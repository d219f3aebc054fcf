/*
 * Holds a single state, Loop, so there is no other to switch to.
 */
namespace app;

public enum FrostBeamState { Loop }
