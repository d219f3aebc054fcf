namespace app;

/// <summary>Every sound of the game by its table and entry; what each sounds like stands in its recipe in assets/sounds/effects.txt.</summary>
public static class SE
{
    // Fights.
    public static readonly SoundId hit = new(0, 0);
    public static readonly SoundId crackle = new(0, 1);
    public static readonly SoundId swing = new(0, 3);
    public static readonly SoundId dash = new(0, 5);
    public static readonly SoundId blast = new(0, 9);
    public static readonly SoundId impact = new(0, 10);
    public static readonly SoundId spell = new(0, 11);
    public static readonly SoundId hurt = new(0, 12);
    public static readonly SoundId guard = new(0, 13);
    public static readonly SoundId heal = new(0, 14);
    public static readonly SoundId heavySwing = new(0, 15);
    public static readonly SoundId critical = new(0, 16);
    public static readonly SoundId shotAppears = new(0, 17);
    public static readonly SoundId gaugeFull = new(0, 18);
    public static readonly SoundId lowLife = new(0, 21);
    public static readonly SoundId levelUp = new(0, 23);
    public static readonly SoundId lastMoment = new(0, 28);
    public static readonly SoundId impulse = new(0, 29);
    public static readonly SoundId arrow = new(0, 35);
    public static readonly SoundId bowDrawn = new(0, 36);
    public static readonly SoundId energyHit = new(0, 38);
    public static readonly SoundId heavyStep = new(0, 40);
    public static readonly SoundId guardBroken = new(0, 41);
    public static readonly SoundId strongArrow = new(0, 42);
    public static readonly SoundId lurking = new(0, 48);
    public static readonly SoundId magicShot = new(0, 49);
    public static readonly SoundId ringCharge = new(0, 50);
    public static readonly SoundId iceShot = new(0, 51);
    public static readonly SoundId ultimate = new(0, 52);
    public static readonly SoundId poison = new(0, 53);
    public static readonly SoundId lightning = new(0, 54);

    // The world and what lies in it.
    public static readonly SoundId gem = new(0, 2);
    public static readonly SoundId item = new(0, 4);
    public static readonly SoundId cut = new(0, 6);
    public static readonly SoundId tap = new(0, 7);
    public static readonly SoundId preciousChest = new(0, 8);
    public static readonly SoundId warp = new(0, 22);
    public static readonly SoundId rustle = new(0, 31);
    public static readonly SoundId chest = new(0, 39);
    public static readonly SoundId boxBreaks = new(0, 44);
    public static readonly SoundId area = new(0, 45);
    public static readonly SoundId preciousItem = new(0, 46);
    public static readonly SoundId fall = new(0, 47);
    public static readonly SoundId stepGround = new(1, 0);
    public static readonly SoundId stepGrass = new(1, 1);
    public static readonly SoundId stepBrick = new(1, 2);

    // Menus and trade.
    public static readonly SoundId purchase = new(0, 24);
    public static readonly SoundId boxOpens = new(0, 25);
    public static readonly SoundId inventory = new(0, 26);
    public static readonly SoundId shopCloses = new(0, 27);
    public static readonly SoundId click = new(0, 32);
    public static readonly SoundId clickBack = new(0, 33);
    public static readonly SoundId eat = new(2, 0);
    public static readonly SoundId buy = new(2, 1);
    public static readonly SoundId sell = new(2, 2);
    public static readonly SoundId hammer = new(3, 16);

    // What creatures say by themselves.
    public static readonly SoundId slimeHop = new(4, 0);
    public static readonly SoundId flowerSnap = new(4, 1);
    public static readonly SoundId spiritMends = new(4, 2);
    public static readonly SoundId vent = new(4, 3);
    public static readonly SoundId headBeam = new(4, 4);
    public static readonly SoundId armBeam = new(4, 5);
    public static readonly SoundId coreVolley = new(4, 6);
    public static readonly SoundId coreLaser = new(4, 7);
    public static readonly SoundId oldMachine = new(4, 8);
    public static readonly SoundId kiteRush = new(4, 9);
    public static readonly SoundId kiteLands = new(4, 10);
    public static readonly SoundId kiteVolley = new(4, 11);
    public static readonly SoundId stoker = new(4, 12);
    public static readonly SoundId threat = new(4, 13);
    public static readonly SoundId chant = new(4, 14);
    public static readonly SoundId roar = new(4, 15);
    public static readonly SoundId puff = new(4, 16);
    public static readonly SoundId spit = new(4, 17);

    // What belongs to a scene.
    public static readonly SoundId gust = new(5, 0);
    public static readonly SoundId start = new(5, 1);
    public static readonly SoundId mapMove = new(5, 2);
    public static readonly SoundId mapLeave = new(5, 3);
    public static readonly SoundId fire = new(5, 4);
    public static readonly SoundId portal = new(5, 5);
    public static readonly SoundId water = new(5, 6);
}
