namespace app;

/// <summary>Every sound of the game by its table and entry; what each sounds like stands in its recipe in assets/sounds/effects.txt.</summary>
public static class SE
{
    // Fights.
    public static readonly SoundId Hit = new(0, 0);
    public static readonly SoundId Crackle = new(0, 1);
    public static readonly SoundId Swing = new(0, 3);
    public static readonly SoundId Dash = new(0, 5);
    public static readonly SoundId Blast = new(0, 9);
    public static readonly SoundId Impact = new(0, 10);
    public static readonly SoundId Spell = new(0, 11);
    public static readonly SoundId Hurt = new(0, 12);
    public static readonly SoundId Guard = new(0, 13);
    public static readonly SoundId Heal = new(0, 14);
    public static readonly SoundId HeavySwing = new(0, 15);
    public static readonly SoundId Critical = new(0, 16);
    public static readonly SoundId ShotAppears = new(0, 17);
    public static readonly SoundId GaugeFull = new(0, 18);
    public static readonly SoundId LowLife = new(0, 21);
    public static readonly SoundId LevelUp = new(0, 23);
    public static readonly SoundId LastMoment = new(0, 28);
    public static readonly SoundId Arrow = new(0, 35);
    public static readonly SoundId BowDrawn = new(0, 36);
    public static readonly SoundId EnergyHit = new(0, 38);
    public static readonly SoundId HeavyStep = new(0, 40);
    public static readonly SoundId GuardBroken = new(0, 41);
    public static readonly SoundId StrongArrow = new(0, 42);
    public static readonly SoundId Lurking = new(0, 48);
    public static readonly SoundId MagicShot = new(0, 49);
    public static readonly SoundId RingCharge = new(0, 50);
    public static readonly SoundId IceShot = new(0, 51);
    public static readonly SoundId Ultimate = new(0, 52);
    public static readonly SoundId Poison = new(0, 53);
    public static readonly SoundId Lightning = new(0, 54);

    // The world and what lies in it.
    public static readonly SoundId Gem = new(0, 2);
    public static readonly SoundId Item = new(0, 4);
    public static readonly SoundId Cut = new(0, 6);
    public static readonly SoundId Tap = new(0, 7);
    public static readonly SoundId PreciousChest = new(0, 8);
    public static readonly SoundId Warp = new(0, 22);
    public static readonly SoundId Rustle = new(0, 31);
    public static readonly SoundId Chest = new(0, 39);
    public static readonly SoundId BoxBreaks = new(0, 44);
    public static readonly SoundId Area = new(0, 45);
    public static readonly SoundId PreciousItem = new(0, 46);
    public static readonly SoundId Landing = new(0, 47);
    public static readonly SoundId StepGround = new(1, 0);
    public static readonly SoundId StepGrass = new(1, 1);
    public static readonly SoundId StepBrick = new(1, 2);

    // Menus and trade.
    public static readonly SoundId Purchase = new(0, 24);
    public static readonly SoundId BoxOpens = new(0, 25);
    public static readonly SoundId Inventory = new(0, 26);
    public static readonly SoundId ShopCloses = new(0, 27);
    public static readonly SoundId Click = new(0, 32);
    public static readonly SoundId ClickBack = new(0, 33);
    public static readonly SoundId Eat = new(2, 0);
    public static readonly SoundId Buy = new(2, 1);
    public static readonly SoundId Sell = new(2, 2);
    public static readonly SoundId Hammer = new(3, 16);

    // What creatures say by themselves.
    public static readonly SoundId SlimeHop = new(4, 0);
    public static readonly SoundId FlowerSnap = new(4, 1);
    public static readonly SoundId SpiritMends = new(4, 2);
    public static readonly SoundId Vent = new(4, 3);
    public static readonly SoundId HeadBeam = new(4, 4);
    public static readonly SoundId ArmBeam = new(4, 5);
    public static readonly SoundId CoreVolley = new(4, 6);
    public static readonly SoundId CoreLaser = new(4, 7);
    public static readonly SoundId OldMachine = new(4, 8);
    public static readonly SoundId KiteRush = new(4, 9);
    public static readonly SoundId KiteLands = new(4, 10);
    public static readonly SoundId KiteVolley = new(4, 11);
    public static readonly SoundId Stoker = new(4, 12);

    // What belongs to a scene.
    public static readonly SoundId Gust = new(5, 0);
    public static readonly SoundId Start = new(5, 1);
    public static readonly SoundId MapMove = new(5, 2);
    public static readonly SoundId MapLeave = new(5, 3);
}
