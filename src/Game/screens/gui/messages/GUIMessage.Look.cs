namespace app.gui;

/// <summary>How a talk looks: the speaker's face and name at the screen's foot, three lines at most.</summary>
public sealed partial class GUIMessage
{
    const int Lines = 3;
    const float TextLeft = 24, FaceRoom = 80, TextWidth = 456, ShortLine = 0.3f, Narrower = 8;

    GUIPlayerDisp? face;
    NPCDefine.NPC? speaker;
    float room, lipTimer;

    public static GUIMessage add(SceneObject parent)
    {
        var (canvas, window) = open(parent, "Message", Grid.bottom(0, 14, 500, 92));
        Widgets.picture(window, InterfaceSprites.lamplight, Grid.top(0, 4, 480, 60)).CatchesPointer = false;
        var portrait = Widgets.portrait(window, NPCId.Riz, Grid.bottomLeft(12, 10, 78, 82), 2);
        var title = Widgets.sign(window, "", -104);
        var text = Widgets.label(window, "", Grid.topLeft(TextLeft, 18, TextWidth, 64), 11);
        text.Rise = 1;
        var key = Widgets.key(window, "AttackA", Grid.bottomRight(32, 6, 18, 19)).Object;
        var more = Widgets.picture(window, InterfaceSprites.more, Grid.bottomRight(14, 10, 0, 0));
        more.SetNativeSize();
        more.Object.Add(new TweenSequenceController
        {
            Works = [new(TweenWorkType.Scale) { Position = new(1, 1.3f, 1), Duration = 30 }], Loop = -1, LoopT = LoopKind.Yoyo, Option = TweenSequenceOption.AutoPause,
        });
        return canvas.Add(new GUIMessage { Text = text, Title = title, Window = window, Key = key, More = more.Object, face = portrait.GetBelow<GUIPlayerDisp>() });
    }

    public static GUIMessage addMini(SceneObject parent)
    {
        var (canvas, window) = open(parent, "MessageMini", Grid.bottom(0, 14, 320, 44));
        var text = Widgets.label(window, "", Grid.middle(0, 0, 296, 34), 11, TextAlign.Center);
        return canvas.Add(new GUIMessage { Text = text, Window = window, MiniMode = true });
    }

    static (SceneObject Canvas, SceneObject Window) open(SceneObject parent, string name, Rect place)
    {
        var canvas = new SceneObject(name, parent) { Active = false };
        canvas.Add(new Canvas { Order = Order });
        var window = Widgets.panel(canvas, place);
        window.Add(new Button { Colors = Widgets.plain, CanBeSelected = false });
        Widgets.widen(window, new Rect { AnchorMin = new(1, 0), AnchorMax = new(2, 1) }); // where the thumb lies that has begun the talk
        return (canvas, window);
    }

    /// <summary>Whoever bears that name is seen; what has no face has more room for its words.</summary>
    void showSpeaker(string name)
    {
        if (Title == null || face == null) return;
        Widgets.write(Title, name);
        Title.Object.Parent!.Active = name != "";
        speaker = Array.Find(People.all.npcList, one => one.nameID >= 0 && TextTable.getNPCName(one.nameID) == name);
        face.Object.Parent!.Parent!.Active = speaker != null;
        if (speaker != null) face.dress(speaker);
        float left = TextLeft + (speaker == null ? 0 : FaceRoom);
        Text.Rect.AnchoredPosition = Text.Rect.AnchoredPosition with { X = left * Grid.Pixel };
        setWidth(room = (TextWidth + TextLeft - left) * Grid.Pixel);
    }

    /// <summary>While the words come, whoever says them opens his mouth again and again, beside them and where he stands.</summary>
    void moveLips()
    {
        const float closed = PlayerTalkAction.TALK_INTERVAL - PlayerBase.LipFrames;
        bool wasOpen = lipTimer > closed;
        lipTimer -= DeltaTimeController.global;
        if (wasOpen && lipTimer <= closed && speaker != null) face?.moveMouth(speaker.skin, false);
        if (lipTimer > 0 || charCount >= pages[pageIndex].Length) return;
        lipTimer = PlayerTalkAction.TALK_INTERVAL;
        if (speaker != null) face?.moveMouth(speaker.skin, true);
        EnemyManager.Instance?.people.Find(static person => person.isTalking)?.setLipSync();
    }

    /// <summary>As the text sets them apart; one that is too long for the window goes on on the next.</summary>
    string[] splitPages(string text)
    {
        var pages = new List<string>();
        foreach (string page in text.Split(pageSeparator))
        {
            string rest = page;
            for (int end = cutAt(rest); end > 0; end = cutAt(rest))
            {
                pages.Add(rest[..end].TrimEnd());
                rest = rest[end..];
            }
            pages.Add(rest);
        }
        return [.. pages.Select(endLines)];
    }

    /// <summary>Behind a sentence, like those of all windows, wherever that costs no further line.</summary>
    string endLines(string page)
    {
        Text.Text = page;
        Widgets.breakBehindSentences(Text);
        return Text.Text;
    }

    /// <summary>A last line of a word or two looks lost, so the lines before it leave it some of theirs.</summary>
    void fillLastLine(string page)
    {
        setWidth(room);
        Text.Text = page;
        var (lines, isSplit) = (Text.Layout.Lines.Count, Text.Layout.SplitsPhrase);
        if (lines == 1) return;
        for (float width = room; Text.Layout.Lines[^1] < room * ShortLine; width -= Narrower)
        {
            setWidth(width - Narrower);
            if (Text.Layout.Lines.Count == lines && Text.Layout.SplitsPhrase == isSplit) continue;
            setWidth(width);
            return;
        }
    }

    void setWidth(float width) => Text.Rect.SizeDelta = Text.Rect.SizeDelta with { X = width };

    int cutAt(string page)
    {
        Text.Text = page;
        foreach (var letter in Text.Layout.Letters) if (letter.Line >= Lines) return letter.Index;
        return 0;
    }
}
