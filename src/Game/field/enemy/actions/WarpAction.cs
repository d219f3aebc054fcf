namespace app;

/// <summary>Lets a character pass through walls and pits as long as the state lasts, and leaves it where it then stands.</summary>
public sealed class WarpAction : CharacterAction
{
    public WarpAction() => isBackground = true;

    public override void start()
    {
        base.start();
        if (character != null) character.isNoTerrainHit = true;
    }

    public override void exit()
    {
        if (character == null) return;
        character.isNoTerrainHit = false;
        character.warp(character.position);
    }
}
