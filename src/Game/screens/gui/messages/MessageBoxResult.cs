/*
 * Names the answers in the order of their buttons, so that a result serves as index; None stands
 * for no answer yet.
 */
namespace app.gui;

public enum MessageBoxResult { Yes, No, Ok, None }
