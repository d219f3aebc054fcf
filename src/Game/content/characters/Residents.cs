using app.gui;

namespace app;

/// <summary>People where they live: dressed, in their own stance, each with his habit.</summary>
public static class Residents
{
    /// <param name="place">Where he speaks, as his lines name it.</param>
    /// <param name="opens">What he has to offer when he has spoken.</param>
    public static Template of(NPCId id, bool looksLeft = false, int place = Lines.home, Action? opens = null) => () => make(id, looksLeft, place, opens);

    static SceneObject make(NPCId id, bool looksLeft, int place, Action? opens)
    {
        var person = new SceneObject(id.ToString());
        StandingThings.shade(person, 32);
        var body = new SceneObject("body", person) { LocalScale = new(looksLeft ? -1 : 1, 1, 1) };
        body.Add<SortingGroup>();
        var sheet = Assets.Get(HeroSprites.sheet);
        body.Build(sheet, HeroSprites.rig.Name);
        var parts = new List<SpriteRenderer>();
        body.GetAllBelow(parts);
        if (People.all.findNPC((int)id) is { } looks) HeroClothes.dress(parts, looks);
        body.Add(new Animator { Clips = sheet.Clips }).Play("Wait" + id);
        person.Add<StandsFirm>();
        person.Add(new InteractableMessage { NPC = id, NPC_ID = place, ActivateTarget = opens });
        return person;
    }

    /// <summary>Whoever walks into him goes round him.</summary>
    sealed class StandsFirm : Component
    {
        const float Radius = 11;

        protected override void OnStart()
        {
            if (CollisionSystem.Instance?.add(Radius, Object, default, 1) is { } body) body.isFixed = true;
        }
    }
}
