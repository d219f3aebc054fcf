using static Materials;

/// <summary>The sheets of the enemies, one for each kind, named like it.</summary>
public static class EnemySheets
{
    static readonly Ramp
        night = new("#141230", "#2a2856", "#454282", "#6664b4", "#9a9ae0", "#e0e4ff"),
        plume = new("#3a0f2c", "#741a44", "#a82a50", "#d84860", "#f47c78", "#ffc0a8"),
        jelly = new("#10304a", "#1a6484", "#23939f", "#45c6b2", "#8eeac6", "#f2fff0");

    public static readonly AssetPart[] All =
    [
        Enemy("slime", s => SlimeMoves.AddTo(s, new(jelly, SlimeKind.Sprout))),
        Enemy("slime_green", s => SlimeMoves.AddTo(s, new(Ramp.Of("#b4d43c"), SlimeKind.Feelers), true)),
        Enemy("slime_poisonous", s => SlimeMoves.AddTo(s, new(Ramp.Of("#a45cd0"), SlimeKind.Toadstool))),
        Enemy("slime_gem", s => SlimeMoves.AddTo(s, new(Ramp.Of("#a8c4e8"), SlimeKind.Gems))),
        Enemy("slime_king", s => SlimeMoves.AddTo(s, new(Ramp.Of("#e87c68"), SlimeKind.King, 1.9f))),

        Enemy("goblin", Goblins.Grunt), Enemy("goblin_captain", Goblins.Captain), Enemy("goblin_firewizard", Goblins.Fire),
        Enemy("goblin_icewizard", Goblins.Ice), Enemy("goblin_windwizard", Goblins.Wind), Enemy("goblin_darkwizard", Goblins.Dark),
        Enemy("goblin_iceshield", Goblins.Shield), Enemy("goblin_cannon", Goblins.Cannon), Enemy("goblin_dark", Goblins.Shadow),
        Enemy("goblin_pickaxe", Goblins.Miner), Enemy("goblin_bomber", Goblins.Bomber), Enemy("goblin_rocket", Goblins.Rocketeer),
        Enemy("slasher", Goblins.Slasher),

        Enemy("imp", Imp.AddTo),
        Enemy("rock_lava", new Rock(Ramp.Of("#6c5c68"), Effects.Flame).AddTo),
        Enemy("flower", s => Flower.AddTo(s, false)),
        Enemy("flower_poisonous", s => Flower.AddTo(s, true)),
        Enemy("flower_gem", Flower.AddGem),
        Enemy("warrior_heavy", s => KnightMoves.AddHeavy(s, new(night, plume, Steel, "#a4fbff", KnightArm.Hammer))),
        Enemy("knight_wandering", s => KnightMoves.AddGhost(s, new(Ramp.Of("#6c8c88"), Ramp.Of("#88b0a8"), Steel, "#fff0a0", KnightArm.Gauntlet, true),
        false)),
        Enemy("knight_dark", s => KnightMoves.AddGhost(s, new(Ramp.Of("#5c4878"), Ramp.Of("#503c6c"), Ramp.Of("#d070e8"), "#ff70a0", KnightArm.Sword,
        true),
            true)),
        Enemy("glutton", Ogre.AddTo),
        Enemy("elemental_fire", new Elemental(Effects.Flame, Effects.Holy).AddTo),
        Enemy("elemental_light", Seraph.AddTo),
        Enemy("harpy", Harpy.AddTo),
        Enemy("hellwarrior", AshWarrior.AddTo),
        Enemy("gardian", Guardian.AddTo),
        Enemy("golem_ice", s => new Golem(Ramp.Of("#94bce0"), Effects.Frost).AddTo(s, true)),
        Enemy("golem_gem", s => new Golem(Ramp.Of("#8c84a8"), Ramp.Of("#58d8c0"), Ramp.Of("#f07cc0")).AddTo(s, false)),
    ];

    static AssetPart Enemy(string kind, Action<SheetMaker> draw) => AssetPart.Sheet(kind, "enemies effects", draw);
}
