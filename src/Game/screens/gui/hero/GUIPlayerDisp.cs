namespace app.gui;

/// <summary>
/// A character on the screen as he stands in the field, dressed and breathing. The figure itself hangs below and is moved by an animator;
/// this draws its parts among the pictures of the canvas.
/// </summary>
public sealed class GUIPlayerDisp : Graphic
{
    readonly List<SpriteRenderer> parts = [], faceParts = [];
    PixelFigure? picture;

    /// <summary>Holds the figure's parts; its foot is its origin.</summary>
    public required SceneObject Figure { get; init; }

    /// <summary>How many pixels of the interface each of his own covers.</summary>
    public int Zoom { get; init; } = 1;

    /// <summary>Shows nothing but what belongs to the head.</summary>
    public bool HasOnlyFace { get; init; }

    /// <summary>His front leg lies before his clothes, however long they are.</summary>
    public bool Sits { get; init; }

    public GUIPlayerDisp() => CatchesPointer = false;

    public void dress(CharacterData character)
    {
        if (parts.Count == 0) findParts();
        HeroClothes.dress(parts, character);
        if (!Sits) sort(); // long clothes hang before his front leg
    }

    /// <summary>One of the people, with what he carries.</summary>
    public void dress(NPCDefine.NPC npc)
    {
        if (parts.Count == 0) findParts();
        HeroClothes.dress(parts, npc);
        parts.Clear();
        findParts();
    }

    /// <summary>For a hero who has fallen.</summary>
    public void closeEyes() => HeroClothes.closeEyes(parts);

    /// <summary>To speak or to cheer.</summary>
    public void moveMouth(int skin, bool isOpen) => HeroClothes.moveMouth(parts, skin, isOpen);

    public override void Draw(Painter painter)
    {
        var m = Figure.ToWorld;
        picture ??= new(Zoom);
        picture.paint(Figure, HasOnlyFace ? faceParts : parts);
        picture.draw(painter.Batch, new(new(m.M41, painter.WindowHeight - m.M42, 0), new(m.M11, -m.M12, 0), new(-m.M21, m.M22, 0)), painter.Look());
    }

    void findParts()
    {
        Figure.GetAllBelow(parts, true);
        foreach (var part in parts) part.Enabled = false; // the field must not draw them, too
        sort();
        faceParts.Clear();
        faceParts.AddRange(parts.Where(part => part.Object.Name is "Head" or "Eye" or "Hair" or "Helm"));
    }

    void sort() => parts.Sort((a, b) => a.Order.CompareTo(b.Order));
}
