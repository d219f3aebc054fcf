namespace Sounds;

/// <summary>Sounds of the game: short, each at the level of its kind.</summary>
public static class Effects
{
    /// <summary>Loudness of the loudest 0.2 s and share of hall. What is heard most often is softest.</summary>
    static readonly Dictionary<string, (double Loudness, double Room)> Kinds = new()
    {
        ["step"] = (-33, 0.05), ["tick"] = (-29, 0.06), ["soft"] = (-26, 0.1), ["blow"] = (-21, 0.1), ["magic"] = (-22, 0.3),
        ["chime"] = (-22, 0.25), ["fanfare"] = (-18, 0.3), ["heavy"] = (-16, 0.18),
    };

    public static Clip Play(Recipe recipe)
    {
        if (recipe.Facts is not [_, var kind] || !Kinds.TryGetValue(kind, out var level)) throw Fault.At(recipe.Line, $"{recipe.Name} has no kind that is known.");
        var dry = new Clip(0);
        recipe.Play(dry, 0, 9, 1, 1, 1, (uint)recipe.Name.Sum(c => c * c));
        var wet = Reverb.Answer(dry, 0.6);
        var clip = new Clip(wet.Length);
        clip.Add(dry, 1);
        clip.Add(wet, level.Room);
        Loudness.Set(clip, level.Loudness - Loudness.Loudest(clip));
        return Trim(clip);
    }

    // Ends where nothing is heard any more, and closes softly there.
    static Clip Trim(Clip clip)
    {
        float peak = Math.Max(clip.Left.Max(MathF.Abs), clip.Right.Max(MathF.Abs));
        int end = clip.Length;
        while (end > 0 && Math.Max(Math.Abs(clip.Left[end - 1]), Math.Abs(clip.Right[end - 1])) < peak * 0.003f) end--;
        const int fade = 960;
        clip = clip.Cut((0, Math.Min(clip.Length, end + fade)));
        for (int i = Math.Max(0, clip.Length - fade); i < clip.Length; i++)
        {
            float share = (clip.Length - 1 - i) / (float)fade;
            clip.Left[i] *= share; clip.Right[i] *= share;
        }
        return clip;
    }
}
