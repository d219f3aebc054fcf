namespace Engine;

/// <summary>A key, a button or a finger: what happens to it between two steps, and how it stands in this one.</summary>
struct Switch
{
    bool pressed, repeated;

    /// <summary>As the device last said.</summary>
    public bool Down { get; private set; }

    public bool Held { get; private set; }

    /// <summary>Went down in this step, or repeats because it is held.</summary>
    public bool Typed { get; private set; }

    /// <summary>Went down while the player wrote: until it is let go it is no action, also when that press has ended the writing.</summary>
    public bool Writes { get; private set; }

    /// <summary>Of the press, counted over all keys.</summary>
    public int Number { get; private set; }

    public void Set(bool isDown, bool repeats = false, bool writes = false, int number = 0)
    {
        if (isDown && !Down) (pressed, Writes, Number) = (true, writes, number);
        repeated |= repeats;
        Down = isDown;
    }

    /// <summary>The number of a press that no step has seen yet; without one more than any.</summary>
    public readonly int Coming => pressed ? Number : int.MaxValue;

    /// <summary>
    /// What was let go and pressed again since the last step is up in this one and down in the next, so that both presses count. One that waits for
    /// its turn counts in the next one, too.
    /// </summary>
    public void Read(bool waits = false)
    {
        bool isLater = pressed && (Held || waits);
        (Held, Typed) = isLater ? default : (Down || pressed, pressed || repeated);
        (pressed, repeated) = (isLater, false);
    }
}
