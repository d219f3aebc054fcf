namespace app;

/// <summary>The long one: the flail's ball is out at once and goes round and round.</summary>
public sealed class FlailSpinAction() : FlailSwingAction(180, 3.6f, 6);
