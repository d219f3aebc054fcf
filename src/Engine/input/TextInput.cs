namespace Engine;

/// <summary>What was typed since the last step, and what an input method is still composing. Text fields ask for it while they are edited.</summary>
public sealed class TextInput
{
    string coming = "", copied = "";

    public TextInput() => (Copy, Paste) = (text => copied = text, () => copied);

    /// <summary>The clipboard: the system's, if there is a window.</summary>
    public Action<string> Copy { get; set; }
    public Func<string> Paste { get; set; }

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
            IsLeft |= field != null && value == null;
            field = value;
            if (value == null) Composed = ""; // not every input method says that it has given up
        }
    }

    public void Type(string text) => (coming, Composed) = (coming + text, "");

    public void Compose(string text) => Composed = text;

    /// <summary>Whether the input method has yet to forget what it was composing: the window tells it.</summary>
    public bool IsLeft { get; set; }

    /// <summary>Takes the unfinished text as it is.</summary>
    internal string Take()
    {
        string taken = Composed;
        IsLeft |= taken != "";
        Composed = "";
        return taken;
    }

    internal void Read() => (Typed, coming) = (coming, "");
}
