/*
 * Splits gear into two kinds: equipment and rings.
 */
namespace app;

public enum GearKind
{
    Equipment, Ring,
}
