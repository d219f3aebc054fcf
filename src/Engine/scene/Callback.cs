/*
 * Names the callbacks that Component.Call turns into calls and error text.
 */
namespace Engine;

enum Callback { Create, Show, Start, Update, LateUpdate, Hide, Destroy }
