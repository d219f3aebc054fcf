namespace app.gui;

/// <summary>Why an effect of gear can't be raised now.</summary>
[Flags]
public enum BuildError
{
    None = 0, Gem = 1, Material = 2, GemMat = Gem | Material, MaxLevel = 4,
}
