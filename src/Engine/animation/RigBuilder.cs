namespace Engine;

public static class RigBuilder
{
    /// <summary>Hangs the parts of a figure below an object, with their first sprites.</summary>
    public static void Build(this SceneObject on, Sheet sheet, string name)
    {
        if (sheet.FindRig(name) is not { } rig)
        {
            Log.Error("Assets", $"The sheet {sheet.Name} has no figure {name}.");
            return;
        }
        var made = new Dictionary<string, SceneObject> { [""] = on };
        foreach (var part in rig.Parts)
        {
            var joint = made[part.Name] = new SceneObject(part.Name, made[part.Parent]) { LocalPosition = new(part.X, part.Y, 0) };
            if (part.Sprite != null) joint.Add(new SpriteRenderer { Sprite = sheet.Find(part.Sprite), Order = part.Order });
        }
    }

    /// <summary>Puts the pictures of another figure with the same parts on one that was built before.</summary>
    public static void Dress(this SceneObject on, Sheet sheet, string name)
    {
        var worn = new Dictionary<string, SceneObject> { [""] = on };
        foreach (var part in sheet.FindRig(name)?.Parts ?? [])
        {
            if (!worn.TryGetValue(part.Parent, out var parent) || parent.Find(part.Name) is not { } joint) continue;
            worn[part.Name] = joint;
            if (joint.Get<SpriteRenderer>() is { } picture) picture.Sprite = part.Sprite == null ? null : sheet.Find(part.Sprite);
        }
    }
}
