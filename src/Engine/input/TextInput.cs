namespace Engine;

/// <summary>What was typed since the last step, and what an input method is still composing. Text fields ask for it while they are edited.</summary>
public sealed class TextInput
{
    string coming = "", copied = "";

    public TextInput() => (Copy, Paste) = (text => copied = text, () => copied);

    /// <summary>The clipboard: the system's, if there is a window.</summary>
    public Action<string> Copy { get; set; }
    public Func<string> Paste { get; set; }

    /// <summary>Has the input method forget what it was composing.</summary>
    public Action Forget { get; set; } = static () => { };

    /// <summary>Finished text of this step.</summary>
    public string Typed { get; private set; } = "";

    /// <summary>Unfinished text of the input method, to be shown at the caret.</summary>
    public string Composed { get; private set; } = "";

    /// <summary>Whether a text field wants text: the window then opens the input method beside this rectangle, in pixels from the upper left.</summary>
    public (float X, float Y, float Width, float Height)? Field
    {
        get;
        set
        {
            field = value;
            if (value == null) Take(); // not every input method says that it has given up
        }
    }

    public void Type(string text) => (coming, Composed) = (coming + text, "");

    public void Compose(string text) => Composed = text;

    /// <summary>Takes the unfinished text as it is.</summary>
    internal string Take()
    {
        string taken = Composed;
        Composed = "";
        if (taken != "") Forget();
        return taken;
    }

    internal void Read() => (Typed, coming) = (coming, "");
}
