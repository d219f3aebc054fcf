namespace app;

/// <summary>Shows the track of a blow once. The hero's takes the colour of his weapon's element.</summary>
public sealed class SlashAction(Vector4 color, float size, int kind, float distance) : CharacterAction
{
    public bool flipY { get; init; }

    public override void start()
    {
        base.start();
        isFinished = true;
        character?.playSlash(size * character.attackRange, (character as Player)?.getCurrentWeaponColor() ?? color, kind, distance, flipY: flipY);
    }
}
