/// <summary>A character with plain numbers.</summary>
sealed class Fighter : Character
{
    public CharacterParameterResource Parameter = new();
    public override CharacterParameterResource characterParameter => Parameter;
    public readonly List<string> told = [];

    protected override void onDefeated(GameModel? killer, ItemData? weapon) => told.Add("defeated");
}
