using static GoblinMoves;
using static Materials;

/// <summary>The sheets of the enemies, one for each kind, named like it.</summary>
public static class EnemySheets
{
    static readonly Ramp
        green = new("#1c2638", "#3c5c50", "#5f8e4a", "#90bc4e", "#c0de6c", "#f2f8b4"), blue = Ramp.Of("#6898a8"), grey = Ramp.Of("#8c7ca4"),
        olive = Ramp.Of("#a8a850"),
        night = new("#141230", "#2a2856", "#454282", "#6664b4", "#9a9ae0", "#e0e4ff"),
        plume = new("#3a0f2c", "#741a44", "#a82a50", "#d84860", "#f47c78", "#ffc0a8"),
        jelly = new("#10304a", "#1a6484", "#23939f", "#45c6b2", "#8eeac6", "#f2fff0"),
        rag = new("#351828", "#65303c", "#8f4a44", "#b86c50", "#d8965f", "#f2c888");

    public static readonly Share[] All =
    [
        Enemy("slime", s => SlimeMoves.AddTo(s, new(jelly, SlimeKind.Sprout))),
        Enemy("slime_green", s => SlimeMoves.AddTo(s, new(Ramp.Of("#b4d43c"), SlimeKind.Feelers), true)),
        Enemy("slime_poisonous", s => SlimeMoves.AddTo(s, new(Ramp.Of("#a45cd0"), SlimeKind.Toadstool))),
        Enemy("slime_gem", s => SlimeMoves.AddTo(s, new(Ramp.Of("#a8c4e8"), SlimeKind.Gems))),
        Enemy("slime_king", s => SlimeMoves.AddTo(s, new(Ramp.Of("#e87c68"), SlimeKind.King, 1.9f))),

        Enemy("goblin", s => AddTo(s, new(green, rag, Hat.Cap, Hand.Club), b => b.Add("Attack", false, Blow(34)), true)),
        Enemy("goblin_captain", s => AddTo(s, new(blue, Blue, Hat.Horns, Hand.Axe, Size: 1.2f), b => b.Add("Attack", false, Blow(38)), true)),
        Enemy("goblin_firewizard", s => AddTo(s, new(green, Crimson, Hat.Hood, Hand.Staff, Effects.Flame), b => b.Add("AttackMagic", false, Spell(42)))),
        Enemy("goblin_icewizard", s => AddTo(s, new(blue, Ramp.Of("#4c80c8"), Hat.Hood, Hand.Staff, Effects.Frost), b =>
            b.Add("AttackMagic", false, Spell(42)))),
        Enemy("goblin_windwizard", s => AddTo(s, new(olive, Ramp.Of("#3c9c88"), Hat.Hood, Hand.Staff, Ramp.Of("#a0ecc0")), b =>
            b.Add("AttackMagic", false, Spell(42)))),
        Enemy("goblin_darkwizard", s => AddTo(s, new(grey, Ramp.Of("#58407c"), Hat.Hood, Hand.Staff, Ramp.Of("#b050f0")), b =>
            b.Add("AttackMagic", false, Spell(42)))),
        Enemy("goblin_iceshield", s => AddTo(s, new(blue, Ramp.Of("#7c6c8c"), Hat.Fur, Hand.Club), b => b.Add("Attack", false, Blow(34)), true)),
        Enemy("goblin_cannon", s => AddTo(s, new(olive, Ramp.Of("#8c5c48"), Hat.Goggles, Hand.Cannon), b => b.Add("Attack", false, Shot(42)))),
        Enemy("goblin_dark", s => AddTo(s, new(grey, Ramp.Of("#443c64"), Hat.Mask, Hand.Dagger), b => b.Add("AttackB", false, Blow(36))
            .Add("Dodge", false, Dash(28)))),
        Enemy("goblin_pickaxe", s => AddTo(s, new(olive, Ramp.Of("#6c7c9c"), Hat.Lamp, Hand.Pickaxe), b => b.Add("Attack", false, Charge(30)))),
        Enemy("goblin_bomber", s => AddTo(s, new(green, Ramp.Of("#c07838"), Hat.Goggles, Hand.Bomb), b => b.Add("Attack", false, Throw(34)))),
        Enemy("slasher", s => AddTo(s, new(Ramp.Of("#b85c54"), Ramp.Of("#54384c"), Hat.Mask, Hand.Dagger), b => b.Add("Attack", false, Dash(30)))),

        Enemy("imp", Imp.AddTo),
        Enemy("rock_lava", new Rock(Ramp.Of("#6c5c68"), Effects.Flame).AddTo),
        Enemy("flower", s => Flower.AddTo(s, false)),
        Enemy("flower_poisonous", s => Flower.AddTo(s, true)),
        Enemy("flower_gem", Flower.AddGem),
        Enemy("warrior_heavy", s => KnightMoves.AddHeavy(s, new(night, plume, Steel, "#a4fbff", KnightArm.Hammer))),
        Enemy("knight_wandering", s => KnightMoves.AddGhost(s, new(Ramp.Of("#6c8c88"), Ramp.Of("#88b0a8"), Steel, "#fff0a0", KnightArm.Gauntlet, true), false)),
        Enemy("knight_dark", s => KnightMoves.AddGhost(s, new(Ramp.Of("#5c4878"), Ramp.Of("#503c6c"), Ramp.Of("#d070e8"), "#ff70a0", KnightArm.Sword, true),
            true)),
        Enemy("glutton", Ogre.AddTo),
        Enemy("elemental_fire", new Elemental(Effects.Flame, Effects.Holy, false).AddTo),
        Enemy("elemental_light", new Elemental(Effects.Holy, Linen, true).AddTo),
        Enemy("harpy", Harpy.AddTo),
        Enemy("hellwarrior", AshWarrior.AddTo),
        Enemy("gardian", Guardian.AddTo),
        Enemy("golem_ice", s => new Golem(Ramp.Of("#94bce0"), Effects.Frost).AddTo(s, true)),
        Enemy("golem_gem", s => new Golem(Ramp.Of("#8c84a8"), Ramp.Of("#58d8c0"), Ramp.Of("#f07cc0")).AddTo(s, false)),
    ];

    static Share Enemy(string kind, Action<SheetMaker> draw) => Share.Sheet(kind, "enemies effects interface", draw);
}
