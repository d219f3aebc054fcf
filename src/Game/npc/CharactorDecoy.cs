namespace app;

/// <summary>Stands where the light rod has put it and draws the enemies to itself.</summary>
public sealed class CharactorDecoy : Character
{
    public override CharacterParameterResource characterParameter { get; } = new();
}
