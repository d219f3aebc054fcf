namespace app.gui;

public static partial class Widgets
{
    /// <summary>A cell for a piece of gear; empty until it is given one. An outline tells what it is for.</summary>
    public static GuiItem cell(SceneObject? parent, Rect rect, SpriteId? outline = null, bool hasPrice = false)
    {
        var made = new SceneObject("Cell", parent);
        made.Add(rect);
        var back = made.Add(new Image());
        var button = made.Add(new ButtonControl { Colors = plain });
        var icon = image(Grid.middle(0, -1, 0, 0));
        var rarity = image(Grid.bottomLeft(2, 2, 0, 0));
        var power = figures(made, "", Grid.bottomRight(2, 2, 32, 9), TextAlign.Right);
        var forged = figures(made, "", Grid.topLeft(2, 2, 20, 9), TextAlign.Left, InterfaceSprites.creamDigits);
        var locked = image(Grid.topRight(1, 1, 13, 13), IconSprites.locks[0]);
        var worn = image(Grid.fill(-2), InterfaceSprites.cursor);
        worn.Saturation = 0; // silver, for the golden ones are around what is chosen
        var price = hasPrice ? figures(made, "", Grid.bottom(0, -14, GuiItem.Size, 11), TextAlign.Center) : null;
        price?.CatchesPointer = true; // a click on it means the thing
        return made.Add(new GuiItem
        {
            Button = button, BackGround = back, Icon = icon, Rarity = rarity, WepTextA = power, ForgeCount = forged, LockIcon = locked,
            Equipment = worn, Cursor = image(Grid.fill(-2), InterfaceSprites.cursor),
            PriceText = price,
            DefaultIcon = outline is { } drawn ? Assets.Get(drawn) : null,
        });

        Image image(Rect place, SpriteId? sprite = null)
        {
            var shown = fitted(made, sprite ?? InterfaceSprites.gem, place);
            shown.CatchesPointer = false;
            return shown;
        }
    }

    /// <summary>For the pools of lists.</summary>
    public static SceneObject gearCell() => cell(null, Grid.topLeft(0, 0, GuiItem.Size, GuiItem.Size)).Object;

    /// <summary>Corners around what is worn, open or fitting: quieter than the light of the choice.</summary>
    public static Image corners(SceneObject cell)
    {
        var corners = picture(cell, InterfaceSprites.cursor, Grid.fill(-2));
        (corners.CatchesPointer, corners.Alpha) = (false, 0.75f);
        return corners;
    }

    /// <summary>A line of the panel below, for its pool.</summary>
    static SceneObject itemParameter()
    {
        const float sign = 16;
        var row = new SceneObject("Parameter");
        row.Add(new Rect());
        var back = row.Add(new Image());
        var icon = fitted(row, IconSprites.stats[0], Rect.At(new(0, 0.5f), 3 * Grid.Pixel, 0, sign * Grid.Pixel, sign * Grid.Pixel));
        Label name = text(TextAlign.Left, sign + 6), value = text(TextAlign.Right, 0), change = text(TextAlign.Right, -4);
        var button = asButton(row, name, value);
        row.Add(new GUIItemParameter { Button = button, BackGround = back, Icon = icon, TextL = name, TextR = value, Change = change });
        return row;

        Label text(TextAlign align, float x)
        {
            var made = label(row, "", Rect.Fill(), Inks.Small, align);
            (made.Wraps, made.Rect.AnchoredPosition) = (false, new(x * Grid.Pixel, 0));
            return made;
        }
    }

    /// <summary>Where the chosen thing is told of, in lamplight from above. Whatever stands in it is hidden with it; the well stays.</summary>
    public static SceneObject detail(SceneObject window, Rect rect, float lightHeight)
    {
        var content = new SceneObject("Detail", picture(window, InterfaceSprites.well, rect).Object);
        content.Add(Rect.Fill());
        picture(content, InterfaceSprites.lamplight, Grid.top(0, 1, rect.SizeDelta.X / Grid.Pixel - 4, lightHeight));
        return content;
    }

    /// <summary>Beside a list of gear.</summary>
    public static GUIItemParameters itemParameters(SceneObject parent, Rect rect)
    {
        var well = picture(parent, InterfaceSprites.well, rect).Object;
        var message = label(well, "", Grid.fill(12), Inks.Body, TextAlign.Center);
        var content = new SceneObject("Content", well);
        content.Add(Rect.Fill());
        var light = picture(content, InterfaceSprites.lamplight, Grid.top(0, 1, rect.SizeDelta.X / Grid.Pixel - 4, 72));
        var replaced = cell(content, Grid.topLeft(9, 24, 38, 38));
        replaced.Button.clickable = false;
        picture(replaced.Object, InterfaceSprites.arrows[0], Rect.At(new(0, 0.5f), 42 * Grid.Pixel, 0, 0, 0)).SetNativeSize();
        var forged = picture(content, InterfaceSprites.hammer, Grid.topLeft(5, 4, 16, 16)).Object;
        var count = figures(forged, "", Grid.topLeft(19, 4, 30, 9), TextAlign.Left, InterfaceSprites.creamDigits);
        var name = label(content, "", Grid.top(0, 75, 156, 16), Inks.Title, TextAlign.Center);
        name.Wraps = false;
        picture(content, InterfaceSprites.divider, Grid.top(0, 92, 130, 5));
        var lines = region(content, Grid.bottom(0, 0, rect.SizeDelta.X / Grid.Pixel, rect.SizeDelta.Y / Grid.Pixel - GUIItemParameters.RowsFrom));
        var details = label(content, "", Grid.top(0, 0, rect.SizeDelta.X / Grid.Pixel - 16, 100), Inks.Small);
        (details.Color, details.Rise) = (Inks.quiet, 1);
        var icon = picture(content, InterfaceSprites.gem, Grid.top(0, 38, 0, 0));
        icon.Rect.Pivot = new(0.5f); // a headband is flat, and would hang at the upper edge
        return well.Add(new GUIItemParameters
        {
            Content = content, Light = light, Icon = icon, ItemInfo = name, ItemText = message, Details = details,
            Rarity = picture(content, InterfaceSprites.gem, Grid.topRight(6, 6, 0, 0)), ReinforcementCount = count, Replaced = replaced,
            Lines = lines, Rows = new ObjectPool(itemParameter, lines.Object),
        });
    }

    /// <summary>A list of any length in a well. Rows stand a step apart, in as many columns. An empty one says so.</summary>
    public static LongList longList(SceneObject parent, Rect rect, Template row, Action<PooledObject, int> fill, Vector2 step, int columns = 1,
        float margin = 6, SystemText? empty = SystemText.NothingYet)
    {
        var well = picture(parent, InterfaceSprites.well, rect).Object;
        well.Name = "List";
        var nothing = label(well, empty is { } said ? TextTable.getSystem(said) : "", Grid.fill(8), Inks.Body, TextAlign.Center);
        nothing.Color = Inks.quiet;
        var view = new SceneObject("View", well);
        view.Add(Grid.fill(2));
        if (Region.Of(parent) == null) view.Add<Region>();
        view.Add(new Image { Alpha = 0 }); // the wheel turns it between two rows, too
        var content = new SceneObject("Content", view).Add(Rect.At(new(0, 1), 0, 0, 0, 0));
        var scroll = view.Add(new ScrollView { Content = content, Bar = scrollBar(view, new Vector2(6, -4) * Grid.Pixel) });
        return view.Add(new LongList
        {
            View = scroll, Row = row, Fill = fill, Step = step * Grid.Pixel, Columns = columns, Margin = new(margin * Grid.Pixel), Empty = nothing,
        });
    }

    /// <summary>Makes a button of what has a picture and texts of its own. They are written dark while it is lit.</summary>
    public static ButtonControl asButton(SceneObject made, params Label[] texts) =>
        made.Add(new ButtonControl { Colors = plain, Sprites = plates, Labels = texts });

    /// <summary>A row of a list, for its pool.</summary>
    public static SceneObject listRow(float width, float height)
    {
        const float middle = 21, text = 40; // of the pictures, which aren't equally wide
        var row = new SceneObject("Row");
        row.Add(Grid.topLeft(0, 0, width, height));
        row.Add(new Image());
        var icon = picture(row, InterfaceSprites.gem, new Rect { AnchorMin = new(0, 0.5f), AnchorMax = new(0, 0.5f) });
        icon.Rect.AnchoredPosition = new(middle * Grid.Pixel, 0);
        var name = label(row, "", Rect.Fill(), Inks.Body);
        (name.Wraps, name.Rect.AnchoredPosition) = (false, new(text * Grid.Pixel, 0));
        var count = figures(row, "", Grid.fill(10), TextAlign.Right);
        var button = asButton(row, name);
        row.Add(new ListRow { Button = button, Icon = icon, Count = count, Coin = picture(row, InterfaceSprites.gem, Rect.At(new(1, 0.5f), 0, 0, 0, 0)) });
        return row;
    }

    public static GUIMaterialDisp material(SceneObject parent, Rect rect)
    {
        var row = picture(parent, InterfaceSprites.well, rect).Object;
        var icon = fitted(row, ThingSprites.materials[0], Rect.At(new(0, 0.5f), 4 * Grid.Pixel, 0, 17 * Grid.Pixel, 17 * Grid.Pixel));
        var name = label(row, "", Rect.At(new(0, 0.5f), 25 * Grid.Pixel, 0, 110, 12), Inks.Small);
        name.Wraps = false;
        return row.Add(new GUIMaterialDisp
        {
            MaterialImage = icon, MaterialText = name, Count = figures(row, "", Grid.fill(6), TextAlign.Right, InterfaceSprites.creamDigits),
        });
    }

    /// <summary>A name and its value, only to be read. Names of players are no text with tags.</summary>
    public static SceneObject nameAndValue(SceneObject parent, string name, string value, Rect rect, float nameFrom = 8)
    {
        var row = picture(parent, InterfaceSprites.well, rect).Object;
        var named = label(row, name, Grid.fill(8), Inks.Small);
        var told = label(row, value, Grid.fill(8), Inks.Body, TextAlign.Right);
        (named.Color, named.Wraps, told.Wraps, told.IsPlain) = (Inks.quiet, false, false, true);
        named.Rect.AnchoredPosition = new((nameFrom - 8) * Grid.Pixel, 0);
        return row;
    }

    /// <summary>Writes a line a little smaller if it is wider than its room.</summary>
    public static void shrinkToFit(Label label, float room, float size = Inks.Small)
    {
        label.Size = size;
        if (label.Layout.Width > room) label.Size = MathF.Max(Inks.Least, size * room / label.Layout.Width);
    }

    static (Graphic Reason, Vector4 Usual, Tween Blink)? refused;

    /// <summary>Something can't be done: it is heard, and the reason blinks once in red, or in white where it is red already.</summary>
    public static void refuse(Graphic reason)
    {
        const float frames = 24;
        SEManager.Instance?.RequestSE(SE.guard);
        if (refused is { Blink.IsActive: true } last) // or its red would be taken for the usual colour
        {
            last.Blink.Kill();
            last.Reason.Color = last.Usual;
        }
        var usual = reason.Color;
        reason.Color = usual == Inks.worse ? Vector4.One : Inks.worse;
        refused = (reason, usual, reason.Object.Tween(() => reason.Color, color => reason.Color = color, usual, frames, Vector4.Lerp));
    }
}
