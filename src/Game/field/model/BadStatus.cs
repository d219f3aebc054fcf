/*
 * Names the elements whose numbers index the gauges in Character; Max, 6, sizes that array and
 * must stay last.
 */
namespace app;

public enum BadStatus { None, Fire, Ice, Thunder, Light, Dark, Max }
