namespace Engine;

/// <summary>The clips of one sheet, ready to be played: parts and states have numbers, and sprites are looked up.</summary>
public sealed class ClipSet
{
    readonly Dictionary<int, State> states = [];
    readonly HashSet<int> missed = [];
    readonly List<string> parts = [];

    internal ClipSet(IEnumerable<Clip> clips, Func<string, Sprite> sprite)
    {
        foreach (var clip in clips)
        {
            var tracks = new StateTrack[clip.Tracks.Length];
            for (int i = 0; i < tracks.Length; i++)
            {
                var (part, keys) = clip.Tracks[i];
                int number = parts.IndexOf(part);
                if (number < 0)
                {
                    number = parts.Count;
                    parts.Add(part);
                }
                tracks[i] = new StateTrack(number, keys, [.. keys.Select(k => k.Sprite == null ? null : sprite(k.Sprite))]);
            }
            states[Animator.Hash(clip.Name)] = new State(clip, tracks);
        }
    }

    internal IReadOnlyList<string> Parts => parts;

    public Clip? Find(string name) => Find(Animator.Hash(name))?.Clip;

    public IEnumerable<Clip> All => states.Values.Select(s => s.Clip);

    internal State? Find(int hash) => states.GetValueOrDefault(hash);

    /// <summary>True for a missing state that is asked for the first time.</summary>
    internal bool Misses(int hash) => missed.Add(hash);

    internal sealed record State(Clip Clip, StateTrack[] Tracks);

    internal readonly record struct StateTrack(int Part, Key[] Keys, Sprite?[] Sprites);
}
