/*
 * Names the states of the gem flower, with a single attack.
 */
namespace app;

public enum GemFlowerState { Wait, Damage, Die, Run, Attack }
