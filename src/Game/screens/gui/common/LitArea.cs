namespace app.gui;

/// <summary>While a control inside of it is chosen, the light surrounds all of this.</summary>
public sealed class LitArea : Component;
