/*
 * Lists a single state, Attack, which has the value 0.
 */
namespace app;

public enum SentinelLaserState { Attack }
