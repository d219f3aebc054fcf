/*
 * Sells a companion at a portal through a message box. open fills the box from the present money
 * and company; onYes checks both again and starts loading the companion's file, which readRecord
 * turns into a record. finishSummon then places him, takes the price, closes the box and has the
 * payment saved. A refusal or a failed load just closes the box, with nothing paid.
 */
namespace app.gui;

/// <summary>Asks at a summoning circle whether to pay for a companion. He comes first and is paid then, so that nobody pays for nothing.</summary>
public sealed class GUISummonPortal : Component
{
    /// <summary>
    /// The price wherever there is no stage data; canPay then fails for anyone with less money than
    /// this.
    /// </summary>
    const uint NotForSale = 9999999;

    public required GUIMessageBox MessageBox { get; init; }
    public required StreamingAssetLoader Loader { get; init; }

    /// <summary>What he has, where he is used to see it.</summary>
    public required GUIGem Gem { get; init; }

    public Action? onSummoned { get; set; }

    public Vector3 position { get; set; }

    public CharacterData? record { get; private set; }

    static GameData game => GameData.current;
    static int level => GameManager.Instance?.stageLevel ?? 1;
    static uint price => GameManager.stageData == null ? NotForSale : (uint)ParameterMaster.getSummonPrice(level);
    static bool isAccompanied => game.inventory.companionCount > 0;
    static bool canPay => !isAccompanied && game.money >= price;

    public static GUISummonPortal add(SceneObject screens)
    {
        var box = GUIScreen.add<GUIMessageBox>(screens);
        (box.AutoPause, box.Object.Name) = (true, nameof(GUISummonPortal));
        return box.Object.Add(new GUISummonPortal
        {
            MessageBox = box, Loader = box.Object.Add<StreamingAssetLoader>(), Gem = GUIGem.add(box.Object, false, Grid.topLeft(12, 62, 64, 17)),
        });
    }

    public void open()
    {
        MessageBox.register(onYes, cancel);
        MessageBox.text = isAccompanied ? TextTable.getSystem(SystemText.HasCompanion) : TextTable.getMessage(ScenarioMessageId.Summon_Portal);
        MessageBox.picture = Assets.Get(ThingSprites.portals[2]);
        // Red appears by the same comparison that canPay makes, but the button is also blocked for
        // whoever already has a companion.
        MessageBox.setPrice(TextTable.getSystem(SystemText.Yes), game.money < price ? $"<color=red>{price}</color>" : $"{price}", InterfaceSprites.gem);
        MessageBox.buttonYes.clickable = canPay;
        MessageBox.interactable = true;
        MessageBox.open();
        Gem.Object.SetParent(MessageBox.Object); // over the dusk
    }

    void onYes()
    {
        // Keeps Yes from being pressed again while the file loads; open turns the box on again.
        MessageBox.interactable = false;
        if (!canPay)
        {
            cancel();
            return;
        }
        (Loader.onComplete, Loader.onFailed) = (finishSummon, (_, _) => cancel());
        Loader.request(SystemManager.CompanionFile, readRecord).startLoad();
    }

    void cancel() => MessageBox.close();

    /// <summary>
    /// finishSummon relies on this having run, since it takes record as not null.
    /// </summary>
    void readRecord(Stream data) => record = SystemManager.readCompanion(data);

    void finishSummon()
    {
        // Read once, so that the running game and the saved data lose the same sum.
        uint agreed = price;
        GameManager.Instance?.addNPC(record!, position, level);
        game.spendMoney(agreed);
        MessageBox.close();
        onSummoned?.Invoke();
        GameManager.Instance?.recordRun(); // whoever goes on later finds him still there
        // Here game is the callback's parameter, which hides the static property: the price is
        // taken from the data that requestSaveOf hands in.
        SystemManager.current.requestSaveOf(game => game.spendMoney(agreed));
    }
}
