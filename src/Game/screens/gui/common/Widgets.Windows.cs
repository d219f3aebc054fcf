namespace app.gui;

public static partial class Widgets
{
    /// <summary>So wide are the lists of a large window; to the right of them it tells of what is lit.</summary>
    public const float LeftOfPanel = 432;

    /// <summary>Darkens the game behind an open window and keeps pointers from it.</summary>
    public static Image dusk(SceneObject canvas) => picture(canvas, InterfaceSprites.dusk, Rect.Fill());

    /// <summary>The room that every window has, however wide or high: large screens stand in it, in the middle of the canvas.</summary>
    public static SceneObject stage(SceneObject canvas)
    {
        var made = new SceneObject("Stage", canvas);
        made.Add(Grid.middle(0, 0, 640, 320));
        return made;
    }

    /// <summary>The window of all large screens over the darkened game, and the stage around it: the purse stands above, the keys below.</summary>
    public static (SceneObject Stage, SceneObject Window) largeWindow(SceneObject canvas, string? name = null)
    {
        dusk(canvas);
        var around = stage(canvas);
        return (around, window(around, Grid.topLeft(12, 24, 616, 270), name));
    }

    /// <summary>A window whose name hangs over its upper edge and lights it from there.</summary>
    public static SceneObject window(SceneObject parent, Rect rect, string? name = null)
    {
        var made = panel(parent, rect);
        made.Add<Opening>();
        if (name == null) return made;
        var size = rect.Size / Grid.Pixel;
        var light = picture(made, InterfaceSprites.lamplight, Grid.top(0, 4, Math.Min(size.X - 10, 300), Math.Min(size.Y - 10, 70)));
        light.CatchesPointer = false;
        sign(made, name);
        return made;
    }

    /// <summary>Room for buttons among which the keys stay until they leave its rectangle.</summary>
    public static Region region(SceneObject parent, Rect rect)
    {
        var made = new SceneObject("Region", parent);
        made.Add(rect);
        return made.Add<Region>();
    }

    /// <summary>A wooden board on a window's upper edge, as wide as its text.</summary>
    public static Label sign(SceneObject window, string name, float x = 0)
    {
        var board = picture(window, InterfaceSprites.sign, Grid.top(x, -15, 80, 25));
        var written = label(board.Object, name, Rect.Fill(), Inks.Title, TextAlign.Center);
        written.Wraps = false;
        written.Rect.AnchoredPosition = new(0, -1.5f * Grid.Pixel);
        write(written, name);
        return written;
    }

    /// <summary>Another name on a sign.</summary>
    public static void write(Label sign, string name)
    {
        sign.Text = name;
        var board = sign.Object.Parent!.Get<Rect>()!;
        board.SizeDelta = board.SizeDelta with { X = MathF.Max(70, MathF.Ceiling(sign.Layout.Width / Grid.Pixel / 2) * 2 + 36) * Grid.Pixel };
    }

    /// <summary>The light that shows which control is chosen. Each screen has one, as the last child of its canvas.</summary>
    public static void cursor(SceneObject canvas)
    {
        var ring = picture(canvas, InterfaceSprites.halo, Grid.middle(0, 0, 40, 40));
        ring.CatchesPointer = false;
        ring.Object.Name = "Cursor";
        ring.Object.Add(new GUICursor { Ring = ring });
    }

    public static Figures figures(SceneObject parent, string text, Rect rect, TextAlign align = TextAlign.Left, SpriteId[]? digits = null)
    {
        var made = new SceneObject("Figures", parent);
        made.Add(rect);
        return made.Add(new Figures { NumberSprite = [.. (digits ?? InterfaceSprites.digits).Select(Assets.Get)], Text = text, Align = align });
    }

    /// <summary>A bar in a frame; its fill runs from left to right.</summary>
    public static Image bar(SceneObject parent, Rect rect, SpriteId fill, float share)
    {
        var made = picture(picture(parent, InterfaceSprites.largeBar, rect).Object, fill, Grid.fill(2));
        (made.Fill, made.FillAmount) = (FillKind.FromLeft, share);
        return made;
    }

    /// <summary>The cap of a key with its letter, or the sign of a pad's button.</summary>
    public static KeyHint key(SceneObject parent, string action, Rect rect)
    {
        var made = new SceneObject(action, parent);
        made.Add(rect);
        var cap = picture(made, InterfaceSprites.key, Grid.middle(0, 0, 18, 19));
        var letter = label(made, "", Grid.middle(0, -1.5f, 24, 16), 8, TextAlign.Center);
        (letter.Color, letter.HasRim) = (Inks.dark, false);
        return made.Add(new KeyHint { Action = action, Cap = cap, Letter = letter });
    }

    /// <summary>What the keys do here, side by side along a window's lower edge; ends at the right.</summary>
    public static void hints(SceneObject parent, float right, float up, params (string Action, string Text)[] hints)
    {
        foreach (var (action, text) in hints.Reverse())
        {
            var written = label(parent, text, Grid.bottomRight(right, up, 200, 14), Inks.Small, TextAlign.Right);
            written.Wraps = false;
            float width = MathF.Ceiling(written.Layout.Width / Grid.Pixel);
            key(parent, action, Grid.bottomRight(right + width + 4, up - 2, 18, 19));
            right += width + 34;
        }
    }

    /// <summary>The hero, or anyone with a body like his, standing on the lower edge of the rectangle.</summary>
    public static GUIPlayerDisp hero(SceneObject parent, CharacterData character, Rect rect, int zoom, string clip = "Wait", bool onlyFace = false,
        float rise = 0, int faces = 1) => figure(parent, shown => shown.dress(character), rect, zoom, clip, onlyFace, rise, faces);

    /// <summary>One of the people from head to foot, in a niche like the hero's own in his bag.</summary>
    public static void niche(SceneObject parent, NPCId who, Rect rect)
    {
        var view = niche(parent, rect);
        figure(view, shown => shown.dress(People.all.findNPC((int)who)!), Grid.fill(), 2, "Wait", false, 4, 1);
    }

    /// <summary>A frame with a warm light in it. Gives back the room for whoever stands there.</summary>
    public static SceneObject niche(SceneObject parent, Rect rect, float glow = -14)
    {
        var frame = picture(parent, InterfaceSprites.portrait, rect).Object;
        var view = new SceneObject("View", frame);
        view.Add(Grid.fill(4));
        view.Add<Clipping>();
        picture(view, ThingSprites.glow, Grid.fill(glow)).Color = new(1, 0.6f, 0.35f, 0.5f);
        return view;
    }

    static GUIPlayerDisp figure(SceneObject parent, Action<GUIPlayerDisp> dress, Rect rect, int zoom, string clip, bool onlyFace, float rise, int faces)
    {
        var made = new SceneObject("Hero", parent);
        made.Add(rect);
        var stand = new SceneObject("Stand", made);
        stand.Add(Grid.bottom(0, rise, 0, 0));
        var figure = new SceneObject("body", stand) { LocalScale = new(zoom * faces * Grid.Pixel, zoom * Grid.Pixel, 1) };
        var sheet = Assets.Get(HeroSprites.sheet);
        figure.Build(sheet, HeroSprites.rig.Name);
        var shown = made.Add(new GUIPlayerDisp { Figure = figure, HasOnlyFace = onlyFace, Zoom = zoom, Sits = clip is "Rest" or "WaitSit" });
        dress(shown);
        figure.Add(new Animator { Clips = sheet.Clips }).Play(clip);
        return shown;
    }

    /// <summary>A face in the middle of its frame.</summary>
    public static SceneObject portrait(SceneObject parent, CharacterData character, Rect rect) =>
        portrait(parent, shown => shown.dress(character), rect, 1);

    /// <summary>The face of one of the people, for what he says.</summary>
    public static SceneObject portrait(SceneObject parent, NPCId who, Rect rect, int zoom = 1) =>
        portrait(parent, shown => shown.dress(People.all.findNPC((int)who)!), rect, zoom);

    static SceneObject portrait(SceneObject parent, Action<GUIPlayerDisp> dress, Rect rect, int zoom)
    {
        var view = niche(parent, rect, -8);
        float middle = rect.SizeDelta.Y / Grid.Pixel / 2 - 4;
        figure(view, dress, Grid.middle(-2 * zoom, 0, 2, middle * 2), zoom, "Wait", true, middle - 31 * zoom, 1);
        return view.Parent!;
    }
}
