namespace Engine;

/// <summary>A renderer that also has parts which hide everything behind them and are never coloured. They are drawn first, which is cheaper.</summary>
public interface ISolid
{
    void DrawSolid(Batch batch, in View view);
}
