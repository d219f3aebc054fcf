namespace app.vfx;

/// <summary>Marks decoration that a slow machine goes without.</summary>
public sealed class HeavyProcess : Component
{
    protected override void OnStart()
    {
        if (SystemManager.config.isFlag(ConfigFlag.LiteMode)) Object.Active = false;
    }
}
