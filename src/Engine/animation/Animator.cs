using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Plays the clips of a sheet on a figure: on the parts below its object, by name. A state is known by the hash of its clip's name. The new
/// state is current from the call on, at time 0; the old pose only blends out.
/// </summary>
[Runs(Phase.Animators)]
public sealed class Animator : Component
{
    struct Pose { public Vector2 Place, Scale; public float Turn, Alpha; }
    struct Part { public SceneObject? Object; public SpriteRenderer? Renderer; public Vector3 Rest; public Pose Now, Before; public bool Moved, Hides; }

    static readonly Pose Still = new() { Scale = Vector2.One, Alpha = 1 };

    Part[]? parts;
    ClipSet.State? state;
    float time, fade, fadeLength;
    bool hasJustBegun;

    /// <summary>May give way to other clips of the same parts, such as those of a boss's next phase; the next state shows them.</summary>
    public required ClipSet Clips { get; set; }

    /// <summary>
    /// What the part "" stands for. Left alone it is the object itself, whose place and size belong to the game: clips then change its picture
    /// only.
    /// </summary>
    public SceneObject? Figure { get; init; }

    /// <summary>A factor on the time. Figures that can be slowed down write it in every step.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>0 before the first state.</summary>
    public int CurrentHash => state == null ? 0 : Hash(state.Clip.Name);

    /// <summary>How many times the clip has been played through; goes on past 1, also for clips that don't loop.</summary>
    public float NormalizedTime => state == null ? 0 : time / Math.Max(1, state.Clip.Length);

    static readonly ConcurrentDictionary<int, string> Names = [];

    /// <summary>The same number for a name in every build; never 0.</summary>
    public static int Hash(string name)
    {
        uint hash = 2166136261;
        foreach (char letter in name) hash = (hash ^ letter) * 16777619;
        int number = hash == 0 ? 1 : (int)hash;
        Names.TryAdd(number, name);
        return number;
    }

    /// <summary>Starts a state from its beginning, also one that is playing. 0 does nothing.</summary>
    public void Play(int hash) => CrossFade(hash, 0);

    public void Play(string name) => CrossFade(Hash(name), 0);

    /// <summary>Starts a state while the present pose blends out.</summary>
    public void CrossFade(int hash, float frames)
    {
        if (hash == 0) return;
        if (Clips.Find(hash) is not { } next)
        {
            if (Clips.Misses(hash)) Log.Error("Animator", $"{Object?.Name} has no clip {Names.GetValueOrDefault(hash, $"{hash}")}.");
            return;
        }
        (fade, fadeLength) = (0, state == null ? 0 : frames); // the first pose has none to blend with
        (state, time, hasJustBegun) = (next, 0, true);
        if (parts == null) return;
        foreach (ref var part in parts.AsSpan())
        {
            part.Before = part.Now;
            if (part.Object is not { } seen || seen == Object) continue;
            (part.Before.Place, part.Before.Turn) = ((seen.LocalPosition - part.Rest).AsVector2(), seen.LocalEuler.Z); // the game may have moved it on
        }
    }

    protected override void OnCreate()
    {
        parts = new Part[Clips.Parts.Count];
        for (int i = 0; i < parts.Length; i++)
        {
            var found = Clips.Parts[i] == "" ? Figure ?? Object : FindBelow(Figure ?? Object, Clips.Parts[i]);
            parts[i] = new Part { Object = found, Renderer = found?.Get<SpriteRenderer>(), Now = Still, Before = Still };
            if (found != null) parts[i].Rest = found.LocalPosition;
        }
    }

    /// <summary>The first pose is there from the first picture on.</summary>
    protected override void OnStart() => Show();

    protected override void OnUpdate()
    {
        if (state == null) return;
        float before = hasJustBegun ? -1 : time, frames = World.DeltaFrames * Speed;
        hasJustBegun = false;
        time += frames;
        fade += frames;
        Show();
        RaiseEvents(state, before);
    }

    void Show()
    {
        if (state == null || parts == null) return;
        float length = state.Clip.Length, at = state.Clip.Loops && length > 0 ? time % length : MathF.Min(time, length);
        float share = fade >= fadeLength ? 1 : fade / fadeLength;

        for (int i = 0; i < parts.Length; i++) parts[i].Moved = false;
        foreach (var track in state.Tracks) Move(ref parts[track.Part], track, at, share);
        for (int i = 0; i < parts.Length; i++) if (!parts[i].Moved) Rest(ref parts[i], share);
    }

    void Move(ref Part part, in ClipSet.StateTrack track, float at, float share)
    {
        if (part.Object == null) return;
        part.Moved = true;
        var keys = track.Keys;
        int i = 0;
        while (i + 1 < keys.Length && keys[i + 1].Frame <= at) i++;
        var key = keys[i];
        var next = keys[Math.Min(i + 1, keys.Length - 1)];
        float way = next.Frame > key.Frame ? Progress(key.Ease, (at - key.Frame) / (next.Frame - key.Frame)) : 0;
        part.Now = new Pose
        {
            Place = Vector2.Lerp(new(key.X, key.Y), new(next.X, next.Y), way),
            Scale = Vector2.Lerp(new(key.ScaleX, key.ScaleY), new(next.ScaleX, next.ScaleY), way),
            Turn = float.Lerp(key.Turn, next.Turn, way),
            Alpha = float.Lerp(key.Alpha, next.Alpha, way),
        };
        if (track.Sprites[i] is { } sprite && part.Renderer != null) part.Renderer.Sprite = sprite;
        if (key.Hidden != part.Hides && part.Object != Object) part.Object.Active = !(part.Hides = key.Hidden);
        Apply(ref part, key.Ease == Ease.Hold ? 1 : share); // what jumps from picture to picture is in its place at once
    }

    void Rest(ref Part part, float share)
    {
        if (part.Object == null) return;
        part.Now = Still;
        if (part.Hides) part.Object.Active = !(part.Hides = false);
        Apply(ref part, share);
    }

    void Apply(ref Part part, float share)
    {
        ref var now = ref part.Now;
        if (share < 1)
        {
            ref var before = ref part.Before;
            now.Place = Vector2.Lerp(before.Place, now.Place, share);
            now.Scale = Vector2.Lerp(before.Scale, now.Scale, share);
            now.Turn -= MathF.IEEERemainder(now.Turn - before.Turn, 360) * (1 - share); // the short way round, also out of a somersault
            now.Alpha = float.Lerp(before.Alpha, now.Alpha, share);
        }
        if (part.Renderer != null) part.Renderer.ClipAlpha = now.Alpha;
        if (part.Object == Object) return;
        part.Object!.LocalPosition = part.Rest + new Vector3(now.Place, 0);
        part.Object.LocalEuler = part.Object.LocalEuler with { Z = now.Turn };
        part.Object.LocalScale = new(now.Scale, 1);
    }

    /// <summary>How far the way from one key to the next has been gone after this share of its time.</summary>
    public static float Progress(Ease ease, float share) => ease switch
    {
        Ease.Smooth => share * share * (3 - 2 * share),
        Ease.Linear => share,
        Ease.In => share * share,
        Ease.Out => share * (2 - share),
        _ => 0,
    };

    /// <summary>Every event that was passed, in order, however long the step. A listener may start another state: the old one then falls silent.</summary>
    void RaiseEvents(ClipSet.State played, float before)
    {
        if (played.Clip.Events is not { Length: > 0 } events) return;
        int length = Math.Max(1, played.Clip.Length);
        for (int round = Math.Max(0, (int)(before / length)); round * length <= time && (round == 0 || played.Clip.Loops); round++)
            foreach (var happening in events)
            {
                float at = round * length + happening.Frame;
                if (at <= before || at > time) continue;
                for (int i = 0; i < Object.Components.Count; i++)
                    if (Object.Components[i] is IAnimationEvents listener) listener.OnAnimationEvent(happening.Name);
                if (state != played || hasJustBegun) return;
            }
    }

    static SceneObject? FindBelow(SceneObject from, string name)
    {
        foreach (var child in from.Children)
            if (child.Name == name) return child;
            else if (FindBelow(child, name) is { } found) return found;
        return null;
    }
}
