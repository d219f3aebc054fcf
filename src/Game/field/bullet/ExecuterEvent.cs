/*
 * Tells whether an EventExecuter belongs to a bullet's beginning or its end.
 */
namespace app;

public enum ExecuterEvent { Setup, Erase }
