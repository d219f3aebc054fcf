/*
 * Three states, two of them loops; an unset field holds LoopA.
 */
namespace app.bullet;

public enum FlailState { LoopA, LoopB, Erase }
