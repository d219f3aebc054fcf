namespace app.gui;

/// <summary>Ittetu raises what a weapon can do besides hitting, and armour that he has forged, for whoever has more gems than wishes.</summary>
public sealed class GUISkillReinforcement : EffectShop
{
    const float Lifted = 6, StrikeFrames = 10, StrikeDegrees = 90, FadeFrames = 20, Size = 28;

    Image? guiHammer;

    protected override SystemText title => SystemText.Upgrade;
    protected override (NPCId Who, NPCName Name) keeper => (NPCId.WeaponShop, NPCName.Ittetu);

    protected override IEnumerable<ItemData> goods => inventory.bag
        .Concat(Enumerable.Range(0, (int)EquipSlot.AccA).Select(slot => hero.getEquipment((EquipSlot)slot)).OfType<ItemData>())
        .Where(static item => item.isNotAccessory && !item.isSealed && ReinforceStep.of(item).Any());

    /// <summary>For most heroes that is all of it.</summary>
    protected override Vector4 tooDear => GuiItem.gray;

    protected override IEnumerable<EffectStep> stepsOf(ItemData item) => ReinforceStep.of(item);

    /// <summary>How this differs from his forge.</summary>
    protected override string greeting => TextTable.getSystem(SystemText.OneEffect);

    protected override ScenarioMessageId answer(EffectStep? step) => step?.error switch
    {
        null => ScenarioMessageId.General_Shop_00,
        BuildError.None => ScenarioMessageId.Shop_Build_Confirm,
        BuildError.Gem => ScenarioMessageId.Shop_Gem_Shortage,
        BuildError.Material => ScenarioMessageId.Shop_Material_Shortage,
        BuildError.GemMat => ScenarioMessageId.Shop_GemAndMaterial_Shortage,
        _ => ScenarioMessageId.Shop_Max_Forge,
    };

    /// <summary>Whoever has left hears no blow any more.</summary>
    protected override void OnHide()
    {
        base.OnHide();
        dropHammer();
    }

    void dropHammer()
    {
        if (guiHammer.Exists()) guiHammer.Object.Destroy();
    }

    /// <summary>One blow of his hammer, on what he has raised.</summary>
    protected override void celebrate(SceneObject? row)
    {
        dropHammer();
        if (row == null) return;
        guiHammer = Widgets.picture(row, InterfaceSprites.hammer, Grid.middle(0, 0, Size, Size));
        guiHammer.CatchesPointer = false;
        var tool = guiHammer.Object;
        tool.Sequence().Wait(Lifted).Call(playHammer)
            .Append(tool.Tween(() => 0f, angle => tool.LocalEuler = new(0, 0, angle), StrikeDegrees, StrikeFrames, float.Lerp))
            .Append(tool.Tween(() => Vector4.One, color => tool.Get<Image>()!.Color = color, default, FadeFrames, Vector4.Lerp))
            .Call(playHammer).OnComplete(tool.Destroy);

        static void playHammer() => SEManager.Instance?.RequestSE(SE.hammer);
    }
}
