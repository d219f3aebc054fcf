/*
 * Edits the hero's look and name directly on his CharacterData, with no copy to go back to. Three
 * grids of faces set skin, eyes and hair, and three sliders set hues and brightness; each change
 * writes to the hero and then calls refresh, which redraws the faces and the large figure. Moving
 * the focus onto a face only tries it on, and moving it elsewhere dresses the figure as the hero
 * is. close hands the look to the players in the game and asks for a save.
 */
namespace app.gui;

/// <summary>
/// The hero's look and name. Every choice is a face, so nothing has to be read; the large figure tries on whatever is lit. It costs nothing.
/// </summary>
public sealed class GUIPlayerShop : GUIScreen
{
    const int exitGuard = 20;
    const float Cell = 39, Step = 41;

    readonly List<FaceChoice> faces = [];
    GUIPlayerDisp disp = null!;
    ButtonControl exitButton = null!;
    Image hairLight = null!;

    static CharacterData hero => GameData.current.inventory.hero;

    protected override bool isLarge => true;

    protected override void build(SceneObject layout)
    {
        // Faces of an earlier build must go, or refresh and the focus search would still run over
        // them.
        faces.Clear();
        Widgets.dusk(layout);
        var stage = Widgets.stage(layout);
        addPreview(stage);
        var window = Widgets.window(stage, Grid.topLeft(250, 8, 366, 278));
        addFaces(window, 4, 14, static look => look.skin, static (look, value) => look.skin = value);
        addFaces(window, 8, 57, static look => look.eye, static (look, value) => look.eye = value);
        // Eight faces fit in a line, so 16 take two, at 100 and 141. The second ends at 180, just
        // above the first slider at 184.
        addFaces(window, 16, 100, static look => look.hair, static (look, value) => look.hair = value);
        addColor(window, 184, SystemText.HairColor, InterfaceSprites.hueTrack, 0, 1, hero.hairHue, static value => hero.hairHue = value);
        // The track of this slider is kept, because refresh tints it with the chosen hair hue.
        hairLight = addColor(window, 212, SystemText.HairBrightness, InterfaceSprites.lightTrack, -0.5f, 0.5f, hero.hairBrightness, static value => hero.hairBrightness = value);
        addColor(window, 240, SystemText.EyeColor, InterfaceSprites.hueTrack, 0, 1, hero.eyeHue, static value => hero.eyeHue = value);

        exitButton = Widgets.button(stage, TextTable.getSystem(SystemText.OK), Grid.bottomRight(24, 3, 120, 26));
        (exitButton.onClicked, exitButton.ClickFrame) = (close, exitGuard);
        focus.setDefault(exitButton);
        // The figure follows the focus without changing the hero: a face is tried on, and anything
        // else, such as the OK button, brings back his own look.
        focus.onSelected = element =>
        {
            if (faces.Find(face => face.button.Object == element) is { } lit) lit.tryOn(disp, hero);
            else FaceChoice.dressBare(disp, hero);
        };
        // Comes last, as it needs the faces, the figure and the brightness track.
        refresh();
    }

    /// <summary>Whoever makes his hero has nowhere to go back to, and would have agreed to a face that he hasn't chosen.</summary>
    protected override void back()
    {
        if (GameManager.Instance.Exists()) close();
        else focus.select(exitButton.Object);
    }

    public override void close()
    {
        // A second call would otherwise apply the sprites and ask for a save again.
        if (!isOpen) return;
        base.close();
        // Before there is a game the list is empty, and only the save is asked for. Players that
        // no longer exist are passed over.
        foreach (var player in GameManager.Instance?.players ?? []) if (player.Exists()) player.applySprites();
        SystemManager.current.requestSave();
    }

    void addPreview(SceneObject stage)
    {
        var frame = Widgets.picture(stage, InterfaceSprites.portrait, Grid.topLeft(24, 8, 206, 236)).Object;
        var view = new SceneObject("View", frame);
        view.Add(Grid.fill(4));
        view.Add<Clipping>();
        Widgets.picture(view, TitleSprites.town, Grid.bottom(80, 0, 1280, 480)); // he stands on the bank, before the lights of the quay
        disp = Widgets.hero(view, hero, Grid.fill(), 3, rise: 12);
        var name = Widgets.textField(stage, Grid.topLeft(24, 252, 206, 34), hero.name, CharacterData.LongestName);
        name.Label.Wraps = false; // or it would be as wide as its field at most
        fit(name.Text);
        // While he types, only the size of the letters changes; the hero gets the name when typing
        // ends.
        name.Changed += fit;
        name.Ended += written =>
        {
            hero.name = written;
            name.Text = hero.name; // some letters can't stand in a name
        };

        void fit(string written) => Widgets.shrinkToFit(name.Label, 194 * Grid.Pixel, Inks.Large);
    }

    /// <summary>
    /// Makes count faces, where number i stands for the value i that is written as a byte, so count
    /// can't go beyond 256. read and write tell which part of the look the grid is for.
    /// </summary>
    void addFaces(SceneObject window, int count, float down, Func<CharacterData, byte> read, Action<CharacterData, byte> write)
    {
        for (int i = 0; i < count; i++)
        {
            var cell = Widgets.picture(window, InterfaceSprites.emptySlot, Grid.topLeft(18 + i % 8 * Step, down + i / 8 * Step, Cell, Cell)).Object;
            var view = new SceneObject("View", cell);
            view.Add(Grid.fill(2));
            view.Add<Clipping>();
            var face = Widgets.hero(view, hero, Grid.middle(-1, 0, 2, 33), 1, onlyFace: true, rise: -18); // there is more hair than chin
            var choice = new FaceChoice(cell.Add(new ButtonControl { Colors = Widgets.plain }), face, Widgets.corners(cell), (byte)i, read, write);
            // choice is declared inside the loop, so each button keeps its own. All faces are
            // refreshed afterwards, since each shows the hero with his other choices.
            choice.button.onClicked = () =>
            {
                choice.choose(hero);
                refresh();
            };
            faces.Add(choice);
        }
    }

    Image addColor(SceneObject window, float down, SystemText name, SpriteId track, float least, float most, float value, Action<float> write)
    {
        var slider = Widgets.colorRow(window, TextTable.getSystem(name), Grid.topLeft(18, down, 330, 26), track, least, most, value);
        // Listening starts once the slider has its first value. Each later change is written
        // before refresh, which reads it from the hero.
        slider.Changed += changed =>
        {
            write(changed);
            refresh();
        };
        return slider.Object.Get<Image>()!;
    }

    void refresh()
    {
        foreach (var face in faces) face.refresh(hero);
        // Also ends any trying on: the figure shows what the hero has now.
        FaceChoice.dressBare(disp, hero);
        hairLight.Hue = hero.hairHue;
    }
}
