using app.gui;

namespace app;

/// <summary>How a run ends: in gold light with the hero on his feet, or in the blue dark with a lantern that still burns a little.</summary>
static class ResultLook
{
    public static SceneObject build() => build(true);
    public static SceneObject buildDefeat() => build(false);

    static SceneObject build(bool isCleared)
    {
        var scene = Samples.field();
        var canvas = Widgets.canvas("Result");
        canvas.SetParent(scene, false);
        Widgets.dusk(canvas);
        if (isCleared)
        {
            var rays = Widgets.picture(canvas, InterfaceSprites.rays, Grid.middle(0, -18, 512, 512));
            (rays.Color, rays.CatchesPointer) = (new(1, 0.75f, 0.3f, 0.55f), false);
            rays.Object.Add<Turning>();
        }
        var glow = Widgets.picture(canvas, ThingSprites.glow, Grid.middle(0, -10, 300, 230));
        glow.Color = isCleared ? new(1, 0.72f, 0.3f, 0.75f) : new(0.3f, 0.42f, 0.9f, 0.35f);
        Widgets.hero(canvas, Samples.hero, Grid.middle(isCleared ? 0 : 14, -8, 120, 150), 3, isCleared ? "WaitProud" : "Die", rise: isCleared ? 0 : 20);
        if (!isCleared)
        {
            Widgets.picture(canvas, ThingSprites.glow, Grid.middle(92, 26, 190, 150)).Color = new(1, 0.6f, 0.25f, 0.6f);
            var lamp = Widgets.picture(canvas, TitleSprites.handLamp, Grid.middle(92, 26, 0, 0));
            lamp.SetNativeSize();
            lamp.Rect.SizeDelta *= 2;
        }

        var ribbon = Widgets.picture(canvas, InterfaceSprites.ribbon, Grid.top(0, 24, 320, 44));
        if (!isCleared) (ribbon.Saturation, ribbon.Brightness) = (0.25f, 0.62f);
        var title = Widgets.label(ribbon.Object, isCleared ? "Stage Cleared" : "Game Over", Rect.Fill(), 20, TextAlign.Center);
        (title.Color, title.Rect.AnchoredPosition) = (isCleared ? Inks.of(0xfff0b8) : Inks.of(0xd8dcf4), new(0, 1));
        var place = Widgets.label(canvas, $"{TextTable.getStageName((int)BiomeId.Forest)}   {TextTable.getSystem(SystemText.Level)} 2",
            Grid.top(0, 72, 300, 14), Inks.Body, TextAlign.Center);
        place.Color = Inks.quiet;

        (SystemText Name, SpriteId Sign)[] ways = [(SystemText.GoHome, InterfaceSprites.home), (SystemText.WorldMap, InterfaceSprites.map),
            (SystemText.Retry, InterfaceSprites.again)];
        for (int i = 0; i < ways.Length; i++)
        {
            var button = Widgets.button(canvas, TextTable.getSystem(ways[i].Name), Grid.bottom((i - 1) * 166, 24, 154, 34), ways[i].Sign, 11, 24);
            if (i == (isCleared ? 1 : 2)) button.Object.Add<ChosenAtFirst>();
        }
        Widgets.selectionLight(canvas);
        canvas.Active = true;
        return scene;
    }

    sealed class Turning : Component
    {
        protected override void OnUpdate() => Object.LocalEuler = new(0, 0, -World.Steps * 0.12f);
    }
}
