namespace app;

/// <summary>People where they live: dressed, in their own stance, each with his habit.</summary>
public static class Residents
{
    // They keep each other off; the hero walks through them.
    static readonly CharacterParameterResource body = new() { PressRadius = 11, PressOffset = default, DefaultWeight = 1, Flags = CharacterFlags.NoShadow };

    /// <param name="place">Where he speaks, as his lines name it.</param>
    /// <param name="opens">What he has to offer when he has spoken.</param>
    /// <param name="works">He keeps his eyes on what he does.</param>
    /// <param name="moves">Where else he stands as the story goes on.</param>
    public static Template of(NPCId id, bool looksLeft = false, int place = Lines.home, Action? opens = null, bool strolls = false, bool works = false,
        params ScenarioData[] moves) => () =>
    {
        var person = stand(id.ToString(), out var parts);
        person.Add(new InteractableMessage { NPC = id, NPC_ID = place, ActivateTarget = opens });
        person.Add(new PlayerNPC
        {
            Parameter = body, BodySprites = parts, BodyTransform = person.Children[0], LinkedSprites = parts, IsFlip = looksLeft, IsMaxWeight = !strolls,
            Walk = strolls, NoInteractFlip = works, ScenarioList = moves, WaitAnimation = "Wait" + id,
        });
        return person;
    };

    /// <summary>Another player's hero, who has come to rest as well. He looks like his record.</summary>
    public static SceneObject guest()
    {
        var person = stand("Guest", out var parts);
        person.Add(new PlayerNPC
        {
            Parameter = body, BodySprites = parts, BodyTransform = person.Children[0], LinkedSprites = parts, IsPlayerMode = true, Walk = true,
        });
        return person;
    }

    static SceneObject stand(string name, out List<SpriteRenderer> parts)
    {
        var person = Heroes.figure(name, out parts);
        person.LocalEuler = default; // whoever places him turns him to the viewer
        if (name != nameof(NPCId.Riz)) StandingThings.addShadow(person, 32); // she is light herself, as Lita's drawing shows before anybody knows it
        return person;
    }
}
