namespace app;

/// <summary>
/// The rows of the table "System": buttons, labels and names of kinds. Where a kind's first row is named so, the kind's number is added to it.
/// </summary>
public enum SystemText
{
    // Buttons
    Upgrade = 0, OK = 1, Close = 2, Buy = 3, Sell = 4, Forge = 5, Discard = 6, Lock = 7, Eat = 8, Plant = 10, All = 11, UpgradeEffect = 12, Reset = 13,
    Send = 14, AppendEffect = 17, SellAll = 18, Collect = 19, Melt = 20, Skip = 21, Start = 22, Continue = 23, Retry = 24, GoHome = 25, Depart = 26,
    Rest = 27, Wear = 29, TakeOff = 80, Yes = 201, No = 202, GetUp = 203,

    // Effects of an accessory
    EmptyEffect = 9, LockedEffect = 15, FreeEffect = 16,

    // WeaponKind
    BareHands = 30, Sword, Axe, Bow, Fists, FireRod, IceRod, ThunderRod, LightRod, ShadowRod, Bomb, Flail,

    // Bag, storage and shops
    Gear = 42, Foods, Materials, Bag, Storage, ToStorage, ToBag, NoShards = 85, NothingYet = 86,
    Newest = 59, Strongest, Rarest, Status, HideHelm, Letter = 65, HairColor, EyeColor, HairBrightness,
    Forged = 207, Sealed = 213, WeaponShop = 214, WeaponShopBranch = 216, RipeIn = 217, Fine = 233, Pure = 234,
    FullyUpgraded = 238, MorePotions = 240,

    // WeightClass, before the name of the slot
    Bare = 50, Travel, Heavy, Light,

    Defence = 55, Strength, Magic, Vitality,

    // DamageType
    Attack = 70, MagicAttack, SpiritAttack,

    // ItemSlot
    Weapon = 74, Armor, Helm, Boots, Ring, Charm,

    // PlayerClass
    Fighter = 81, Warrior, Wizard, Traveller,

    // Skills of a class: how much, which kind, their names, and what they do, class by class
    Effect = 90, Reach, Duration, Dodge = 96, Awakening, Passive,
    Sturdy = 100, Backdraft, StandFirm, Brawn = 108, Momentum, Rouse, Lore = 116, QuickWits, Clarity,
    MoreLife = 270, StrikeBack, BluntBlows, HitHarder, GrowStronger, LargerWeapons, StrongerMagic, RefillMagic, FreeMagic,

    // Title and stored games
    Settings = 120, PrivacyPolicy, Credits, News, StoreGame, RestoreGame, ThisGame, StoredGame, Language, Agree, Decline, ReadFirst,

    // Settings
    SmoothPicture = 132, HideStick, LowResolution, FewerEffects, FixedStick, AimOff, ShowArrow, Music, Sounds, CameraShake, DamageNumbers, AutoAim,
    AimAhead, AimNearest, DodgeButton, NoDodgeButton, DodgeButtonA, DodgeButtonB, Defaults, ButtonLayout, ButtonSize, HowToPlay, Community,

    // Play
    Paused = 155, FirstReward = 161, FoundHere, SendScore = 164, Ranking,
    Revived = 237, SoulOf = 242,

    // Places of rest, and what their menu offers
    WarpAltar = 170, SmallAltar, SacredAltar, SoftBed, ShabbyBed, Bonfire, Meal, ToNextArea, ToSanctuary, NoFood, OreGreeting,
    TellsRest = 290, TellsMeal, TellsNextArea, TellsSanctuary, TellsWorldMap, TellsHammer,

    DefaultName = 183,

    // The world map and the portals
    Floors = 205, Level = 215, FirstSteps = 219, WorldMap = 220, SlimeFever = 241,

    // The hero's page
    Name = 228, Class, PlayTime, Skill, Defeated, Life = 298,

    // The end of a run
    GameOver = 243, StageCleared, Unsealed = 280,

    // The slime match
    NewBest = 250, Best, NoScores,

    // The board of letters
    Erase = 245,

    // A bed that is beyond help
    Hammer = 246, StillCreaks,

    // The first steps
    LeaveFirstSteps = 259,

    // Shops where there is nothing for the hero yet
    NoRings = 265, NoGoods, StillDigging, EarlierStep,

    // The summoning circle
    HasCompanion,

    // An empty slot of the hero's
    SkillSlot = 279,

    // What the first evenings want to know
    WhereFoodIs = 281, MapLeadsHere, OneEffect, TimeUp,

    // What Cancel does while something is held, and where foods are eaten
    Cancel, EatAtFires,

    // The map of a floor
    ToExit = 289,

    // What is thrown away
    ShopPrice = 296,

    // What a weapon's extra blows gain at the smith's
    LargerBlows = 297,

    // What an effect of a light rod leaves out
    NotTheRays = 299,

    // The key for a thing that is locked
    Unlock = 300,
}
