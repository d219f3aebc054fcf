/*
 * Bits combined in CharacterParameterResource.Flags; hasFlag is true when any asked bit is set.
 */
namespace app;

[Flags]
public enum CharacterFlags { None = 0, LongRange = 1, Flyer = 2, Single = 4, NoShadow = 8, Fixed = 16, IgnoreInhale = 32, NoDie = 64 }
