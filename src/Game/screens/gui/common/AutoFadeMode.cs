namespace app.gui;

/// <summary>What a fade does without being asked, as its scene begins.</summary>
public enum AutoFadeMode { None, FadeIn, FadeOut }
