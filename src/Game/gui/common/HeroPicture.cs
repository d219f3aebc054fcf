namespace app.gui;

/// <summary>
/// A character on the screen as he stands in the field, dressed and breathing. The figure itself hangs below and is moved by an animator;
/// this draws its parts among the pictures of the canvas.
/// </summary>
public sealed class HeroPicture : Graphic
{
    readonly List<SpriteRenderer> parts = [];

    /// <summary>Holds the figure's parts; its foot is its origin.</summary>
    public required SceneObject Figure { get; init; }

    /// <summary>Shows nothing but what belongs to the head.</summary>
    public bool HasOnlyFace { get; init; }

    public HeroPicture() => CatchesPointer = false;

    public void dress(CharacterData character)
    {
        if (parts.Count == 0) findParts();
        HeroClothes.dress(parts, character);
    }

    /// <summary>One of the people, with what he carries.</summary>
    public void dress(NPCDefine.NPC npc)
    {
        if (parts.Count == 0) findParts();
        HeroClothes.dress(parts, npc);
        parts.Clear();
        findParts();
    }

    public override void Draw(Painter painter)
    {
        float window = painter.WindowHeight;
        foreach (var part in parts)
        {
            if (part.Sprite is not { } sprite || (HasOnlyFace && part.Object.Name is not ("Head" or "Eye" or "Hair" or "Helm"))) continue;
            var m = part.Object.ToWorld;
            var place = new Place(new(m.M41, window - m.M42, 0), new(m.M11, -m.M12, 0), new(-m.M21, m.M22, 0));
            var look = painter.Look(part.Color);
            if (part.Hue != 0 || part.Saturation != 1 || part.Brightness != 1) look = look.With(part.Hue, part.Saturation, part.Brightness);
            painter.Batch.Draw(sprite, place, look);
        }
    }

    void findParts()
    {
        Figure.GetAllBelow(parts, true);
        foreach (var part in parts) part.Enabled = false; // the field must not draw them, too
        parts.Sort((a, b) => a.Order.CompareTo(b.Order));
    }
}
