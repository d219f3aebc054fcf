namespace Engine;

/// <summary>The keys that steer the interface in one step. Submit and Cancel are true in the step in which they go down.</summary>
public readonly record struct InterfaceKeys(Vector2 Move, bool Submit, bool Cancel);
