/*
 * Looks up the name of the interactable in reach among the captions, and fades a plate with the
 * matching text in or out. OnUpdate() moves captionAlpha towards 1 or 0, and show() puts it on
 * plate and label. A thing whose name is no key counts as none, as does any while a talk goes on.
 */
namespace app.gui;

/// <summary>Says where a portal leads while he stands before it.</summary>
public sealed class GUIPortalInformation : Component
{
    const float FadeSpeed = 0.1f;

    static readonly Dictionary<string, Func<string>> captions = new()
    {
        ["GemMine"] = static () => TextTable.getStageName((int)BiomeId.Gem),
        ["WorldMap"] = static () => TextTable.getSystem(SystemText.WorldMap),
        ["Tutorial"] = static () => TextTable.getSystem(SystemText.FirstSteps),
        ["Slime"] = static () => TextTable.getSystem(SystemText.SlimeFever),
    };

    public float captionAlpha { get; set; }
    public required Image BG { get; init; }
    public required Label Text { get; init; }

    public static GUIPortalInformation add(SceneObject hud)
    {
        var back = Widgets.picture(hud, InterfaceSprites.panel, Grid.top(0, 20, 176, 30));
        var text = Widgets.label(back.Object, "", Grid.fill(4), Inks.Title, TextAlign.Center);
        (back.CatchesPointer, text.Wraps) = (false, false);
        return back.Object.Add(new GUIPortalInformation { BG = back, Text = text });
    }

    protected override void OnCreate() => show();

    protected override void OnUpdate()
    {
        var target = InteractableManager.Instance is { isTalking: false } near ? near.targetInteractable : null;
        bool isKnown = captions.TryGetValue(target?.Object.Name ?? "", out var caption);
        // Left as it is when nothing is known, so the old caption stays readable while it fades.
        if (isKnown) Text.Text = caption!();
        // An exact comparison is enough, as the clamp below ends at 0 or 1 itself. At a frame step
        // of 1 the way takes about ten updates.
        if (captionAlpha == (isKnown ? 1 : 0)) return;
        captionAlpha = Math.Clamp(captionAlpha + (isKnown ? FadeSpeed : -FadeSpeed) * DeltaTimeController.global, 0, 1);
        show();
    }

    /// <summary>
    /// The label takes the plate's red, green and blue as well, not just its alpha.
    /// </summary>
    void show() => BG.Color = Text.Color = BG.Color with { W = captionAlpha };
}
