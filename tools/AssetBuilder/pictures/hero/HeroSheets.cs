/// <summary>The sheets of the hero and of everyone else with a body like his.</summary>
public static class HeroSheets
{
    public static readonly AssetPart[] All = [AssetPart.Sheet("hero", "hero people effects", Draw)];

    static void Draw(SheetMaker sheet)
    {
        sheet.Add(HeroRig.Empty, new SKBitmap(1, 1));
        for (int i = 0; i < Faces.Skins.Length; i++) sheet.Add($"head{i}", Faces.Head(Faces.Skins[i], false))
            .Add($"mouth{i}", Faces.Head(Faces.Skins[i], true));
        for (int i = 0; i < FolkFaces.Count; i++) sheet.Add($"head{Faces.Skins.Length + i}", FolkFaces.Draw(i, false))
            .Add($"mouth{Faces.Skins.Length + i}", FolkFaces.Draw(i, true));
        for (int i = 0; i < Faces.Eyes.Length; i++) sheet.Add($"eye{i}", Faces.Eye(i));
        sheet.Add("wince", Faces.Wince());
        for (int i = 0; i < HairCuts.Count; i++) sheet.Add($"hair{i}", HairCuts.Draw(i));
        Undressed.AddTo(sheet);
        foreach (var cut in new Cut[] { new Clothes(), new Jerkins(), new Plates(), new Robes(), new Folk() }) cut.AddTo(sheet);
        Arms.AddTo(sheet);
        Jewels.AddTo(sheet);
        Seals.AddTo(sheet);
        Belongings.AddTo(sheet);
        sheet.Add(HeroRig.Rig).Add(HeroMoves.All)
            .Add(BladeMoves.All).Add(AxeMoves.All).Add(FistMoves.All).Add(BowMoves.All).Add(CastMoves.All).Add(ThrowMoves.All)
            .Add(Habits.All);
    }
}
