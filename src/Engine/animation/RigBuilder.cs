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
}
