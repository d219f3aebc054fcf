using static Materials;

/// <summary>The sheets of the hero and of everyone else with a body like his.</summary>
public static class HeroSheets
{
    public static readonly Share[] All = [Share.Sheet("hero", "hero effects interface", Draw)];

    static void Draw(SheetMaker sheet)
    {
        sheet.Add(HeroRig.Empty, new SKBitmap(1, 1));
        var bare = new Outfit(Weight.Bare, Blue, Gold, Linen);
        sheet.Add("head0", Hero.Head(Skin)).Add("eye0", Hero.Eye(0)).Add("hair0", Hero.HairCut(0))
            .Add("bare body", Hero.Body(bare)).Add("bare leg", Hero.Leg(bare)).Add("bare upper arm", Hero.UpperArm(bare)).Add("bare lower arm", Hero.LowerArm(bare, Skin));
        for (int rarity = 0; rarity < 4; rarity++) sheet.Add($"sword{rarity}", Arms.InHand(Arm.Sword, rarity));
        sheet.Add(HeroRig.Rig).Add(HeroMoves.All);
    }
}
