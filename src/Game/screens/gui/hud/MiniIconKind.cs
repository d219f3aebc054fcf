/*
 * Two named values, Key as 0 and Shield as 1; an unset field reads as Key.
 */
namespace app.gui;

public enum MiniIconKind { Key, Shield }
