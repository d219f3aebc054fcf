namespace app;

/// <summary>
/// The people by their looks, in the order of their outfits. Whoever joins them gets a row here, an outfit and a habit beside the sprites of the hero,
/// and his lines.
/// </summary>
public static class People
{
    static readonly Vector3 hand = new(0, -4.5f, 0);

    // Hair is drawn in red: how far it turns, how much colour is left, how bright it is.
    static readonly (float Turn, float Color, float Light)
        candle = (0.11f, 0.78f, 0.36f), blond = (0.1f, 0.5f, 0.08f), chestnut = (0.045f, 0.62f, -0.2f), ginger = (0.04f, 0.9f, 0),
            brown = (0.05f, 0.45f, -0.34f),
        black = (0.66f, 0.28f, -0.5f), raven = (0.62f, 0.5f, -0.36f), grey = (0.6f, 0.08f, -0.06f), silver = (0, 0.1f, 0.2f), white = (0.1f, 0.06f, 0.42f);

    // Eyes are drawn in red, too.
    static readonly (float Turn, float Color) amber = (0.1f, 0.8f), green = (0.36f, 0.7f), blue = (0.6f, 0.8f), violet = (0.78f, 0.6f), dark = (0.05f, 0.45f);

    public static readonly NPCDefine all = new(
        person(NPCId.Riz, NPCName.Riz, 0, 0, 12, candle, 1, amber).inBackHand("list"),
        person(NPCId.Goriath, NPCName.Goriath, 1, 4, 5, brown, 7, dark).bareheaded(),
        person(NPCId.Lita, NPCName.Lita, 2, 5, 7, ginger, 1, green).inBackHand("map"),
        person(NPCId.Iona, NPCName.Iona, 3, 0, 8, raven, 5, blue).bareheaded(),
        person(NPCId.Labos, NPCName.Labos, 4, 6, 16, white, 7, blue).inFrontHand("baton"),
        person(NPCId.Relic, NPCName.Relic, 5, 7, 6, silver, 3, blue).bareheaded().inBackHand("mug"),

        person(NPCId.WeaponShop, NPCName.Ittetu, 6, 8, 13, grey, 3, dark).inFrontHand("hammer"),
        person(NPCId.RingShop, NPCName.Maren, 7, 0, 9, chestnut, 4, violet).inBackHand("ring"),
        person(NPCId.SkinShop, NPCName.Corvin, 8, 9, 13, black, 5, green).bareheaded().inBackHand("scissors"),
        person(NPCId.GeneralStore, NPCName.Hanne, 9, 10, 1, blond, 0, blue).inFrontHand("mallet"),
        person(NPCId.WeaponShopDungeon, NPCName.Noll, 10, 0, 0, chestnut, 1, dark).onBack("pack", -6, 4),
        person(NPCId.Oreshop, NPCName.Kobb, 11, 11, 5, brown, 1, amber).onBack("pickaxe", -9, 6),
        person(NPCId.FoodShop, NPCName.Marga, 12, 12, 17, white, 0, dark).inFrontHand("ladle"),

        person(NPCId.CommonNPC_A, NPCName.Tilda, 13, 13, 3, grey, 7, blue).onBack("oar", -9, 6),
        person(NPCId.CommonNPC_B, NPCName.Mirko, 14, 14, 16, chestnut, 0, green).roundHead("bees"),
        person(NPCId.CommonNPC_C, NPCName.Bruno, 15, 15, 16, ginger, 0, dark).inBackHand("bell"),
        person(NPCId.CommonNPC_D, NPCName.Hedda, 16, 16, 17, brown, 0, green).bareheaded().inBackHand("book"),
        person(NPCId.CommonNPC_E, NPCName.Perrin, 17, 17, 5, black, 6, dark).inBackHand("loaf"),
        person(NPCId.CommonNPC_F, NPCName.Sanna, 18, 18, 1, black, 4, dark).inBackHand("kite"),
        person(NPCId.CommonNPC_G, NPCName.Ylva, 19, 19, 9, grey, 3, green).bareheaded().onBack("bow", -13, 9),
        person(NPCId.CommonNPC_H, NPCName.Ruben, 20, 20, 5, chestnut, 5, dark).inBackHand("bugle"),
        person(NPCId.CommonNPC_I, NPCName.Ansel, 21, 21, 16, white, 7, blue).inBackHand("letter"));

    static SpriteId own(string thing) => HeroSprites.sheet.Sprite("own " + thing);

    static NPCDefine.NPC person(NPCId id, NPCName name, int outfit, int face, int hair, (float Turn, float Color, float Light) dye, int eye,
        (float Turn, float Color) iris) => new()
        {
            id = id, nameID = (int)name, message = Lines.of(id), skin = face, hair = hair, eye = eye, eyeColor = iris.Turn, eyeSaturation = iris.Color,
            hairColor = dye.Turn, hairSaturation = dye.Color, hairBrightness = dye.Light,
            armorSubType = WeightClass.Bare, armorID = HeroSprites.heroVariants + outfit, legSubType = WeightClass.Bare, legID = HeroSprites.heroVariants + outfit,
            helmSubType = WeightClass.Bare, helmID = HeroSprites.heroVariants + outfit,
        };

    static NPCDefine.NPC bareheaded(this NPCDefine.NPC who) => who with { helmID = -1 };

    /// <summary>Held ahead of the body, below the face.</summary>
    static NPCDefine.NPC inBackHand(this NPCDefine.NPC who, string thing) =>
        who with { SubData = own(thing), SubDataParent = BodySpriteSlot.ArmBD, SubDataOffset = hand, SubDataPriority = 1 };

    static NPCDefine.NPC inFrontHand(this NPCDefine.NPC who, string thing) =>
        who with { SubData = own(thing), SubDataParent = BodySpriteSlot.ArmFD, SubDataOffset = hand, SubDataPriority = 8 };

    static NPCDefine.NPC roundHead(this NPCDefine.NPC who, string thing) =>
        who with { SubData = own(thing), SubDataParent = BodySpriteSlot.Head, SubDataPriority = 10 };

    static NPCDefine.NPC onBack(this NPCDefine.NPC who, string thing, float x, float y) =>
        who with { SubData = own(thing), SubDataOffset = new(x, y, 0), SubDataPriority = -7 };
}
