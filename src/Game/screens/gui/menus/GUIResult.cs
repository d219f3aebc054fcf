/*
 * Shows the outcome of a run and offers the ways on. The caller passes the outcome to open, which
 * keeps it in fields, uploads the record, leaves news for home and only then opens the screen.
 * From those fields build chooses light, pose and words, lays out finds and loot, and adds the
 * buttons last. Each button goes through leave, which may put a request for a review before the
 * next scene.
 */
namespace app.gui;

/// <summary>How a run ends: in gold light with the hero on his feet, or in the blue dark with a lantern that still burns a little.</summary>
public sealed class GUIResult : EndScreen
{
    const float RayDegrees = 0.12f, SignRoom = 28, RewardHeight = 68;
    const float FindsX = 176, FindsY = -14, FindStep = 46, FirstFind = 30, NextFind = 24, SwellFrames = 14;
    const int FindsInRow = 4, MostFinds = 8;

    /// <summary>Bosses after whose first defeat the player is asked for his opinion.</summary>
    static readonly PlaceId[] reviewPlaces = [PlaceId.Euroza, PlaceId.Winzald, PlaceId.Judarl];

    /// <summary>
    /// Set only after a victory; update turns it.
    /// </summary>
    SceneObject? rays;
    ItemData[] finds = [], loot = [];

    public bool isCleared { get; private set; }
    public bool isFirstClear { get; private set; }

    /// <param name="finds">What was sealed until now.</param>
    /// <param name="loot">What he has taken along only now: this screen hides the log, which tells of it.</param>
    public void open(bool isCleared, bool isFirstClear, ItemData[]? finds = null, ItemData[]? loot = null)
    {
        (this.isCleared, this.isFirstClear, this.finds, this.loot) = (isCleared, isFirstClear, finds ?? [], loot ?? []);
        // Record and news belong here and not in build, or building the layout again would repeat
        // them.
        PlayHistoryRecord.make(isCleared).uploadHistory();
        // One piece of news is chosen: a defeat goes first, then a repeated victory, and among
        // first victories a boss has its own.
        addHomeNews();
        open();
    }

    protected override void build(SceneObject layout)
    {
        // What is added later lies in front, so the order here is one of depth: the dark, the
        // light, the hero, then ribbon and sign.
        Widgets.dusk(layout);
        if (isCleared)
        {
            var light = Widgets.picture(layout, InterfaceSprites.rays, Grid.middle(0, -18, 512, 512));
            (light.Color, light.CatchesPointer, rays) = (new(1, 0.75f, 0.3f, 0.55f), false, light.Object);
        }
        var glow = Widgets.picture(layout, ThingSprites.glow, Grid.middle(0, -10, 300, 230));
        glow.Color = isCleared ? new(1, 0.72f, 0.3f, 0.75f) : new(0.3f, 0.42f, 0.9f, 0.35f);
        if (!isCleared) addRestingPlace(layout);
        var hero = Widgets.hero(layout, GameData.current.inventory.hero, Grid.middle(isCleared ? 6 : 12, isCleared ? 4 : -40, 120, 150), 3,
            isCleared ? "Triumph" : "Rest");
        if (isCleared) hero.moveMouth(GameData.current.inventory.hero.skin, true);
        else
        {
            hero.closeEyes();
            Widgets.label(layout, TextTable.getMessage(ScenarioMessageId.Defeated), Grid.bottom(0, RewardHeight + 18, 400, 16), Inks.Title,
                TextAlign.Center).Color = Inks.gold;
            Widgets.label(layout, TextTable.getMessage(ScenarioMessageId.Fallen), Grid.bottom(0, RewardHeight, 400, 14), Inks.Body, TextAlign.Center);
        }

        var ribbon = Widgets.picture(layout, InterfaceSprites.ribbon, Grid.top(0, 12, 320, 44));
        if (!isCleared) (ribbon.Saturation, ribbon.Brightness) = (0.25f, 0.62f);
        var title = Widgets.label(ribbon.Object, TextTable.getSystem(isCleared ? SystemText.StageCleared : SystemText.GameOver), Rect.Fill(), 20,
            TextAlign.Center);
        (title.Color, title.Rect.AnchoredPosition) = (isCleared ? Inks.of(0xfff0b8) : Inks.of(0xd8dcf4), new(0, 1));
        // Only a dungeon has floors: on layer 3 the sign ends in "3F", elsewhere it bears the name
        // of the area alone.
        string floor = GameManager.Instance is { Dungeon: not null } ? $"  {SystemManager.current.layer}F" : "";
        var sign = Widgets.picture(layout, InterfaceSprites.speech, Grid.top(0, 55, 0, 18)); // in front of tall hats
        var place = Widgets.label(sign.Object, GUIManager.areaName + floor, Rect.Fill(), Inks.Body, TextAlign.Center);
        (place.Color, place.Wraps) = (Inks.quiet, false);
        // The sign was made without width, since the name has to be measured first; SignRoom
        // leaves space at its ends.
        sign.Rect.SizeDelta = sign.Rect.SizeDelta with { X = place.Layout.Width + SignRoom * Grid.Pixel };
        if (isFirstClear) addReward(layout);
        if (finds.Length > 0)
            Widgets.label(layout, TextTable.getSystem(SystemText.Unsealed), Grid.middle(FindsX, FindsY - 34, 180, 14), Inks.Body,
                TextAlign.Center).Color = Inks.gold;
        addFinds(layout, finds, FindsX);
        // Loot mirrors the finds on the other side of the hero. Both rows start at the same time.
        addFinds(layout, loot, -FindsX);
        addWays(layout);
    }

    static void addReward(SceneObject layout)
    {
        var name = Widgets.label(layout, TextTable.getSystem(SystemText.FirstReward), Grid.bottom(0, RewardHeight, 300, 14), Inks.Body, TextAlign.Center);
        var orb = Widgets.label(layout, "1 " + TextTable.getWord(Word.Orb), Grid.bottom(0, RewardHeight, 300, 14), Inks.Body, TextAlign.Center);
        orb.Color = Inks.gold;
        float left = name.Layout.Width / 2, right = orb.Layout.Width / 2;
        // Each label steps aside by half the width of the other and half of SignRoom. That leaves
        // a gap for the orb and keeps the whole row in the middle, however long the words are in a
        // language.
        name.Rect.AnchoredPosition -= new Vector2(right + SignRoom / 2, 0);
        orb.Rect.AnchoredPosition += new Vector2(left + SignRoom / 2, 0);
        Widgets.picture(layout, InterfaceSprites.orb, Grid.bottom(left - right + 3, RewardHeight - 3, 20, 20));
    }

    /// <summary>One after the other they come to light, the dearest last.</summary>
    static void addFinds(SceneObject layout, ItemData[] finds, float middle)
    {
        // Sorted from cheap to dear and cut at the front: of ten items the two cheapest are left
        // out, and the dearest still comes last.
        var shown = finds.OrderBy(static item => item.price).TakeLast(MostFinds).ToArray();
        // Centres the first row. Three items around 176 start at 176 - 2 / 2 * 46 = 130 and stand
        // at 130, 176 and 222. With five or more the row is full and starts at 107.
        float left = middle - (Math.Min(shown.Length, FindsInRow) - 1) / 2f * FindStep;
        for (int i = 0; i < shown.Length; i++)
        {
            // Column and row come from the index: with eight items, number 5 is in column 1 of row
            // 1, at x = 107 + 46 = 153 and y = -14 + 46 = 32.
            var place = Grid.middle(left + i % FindsInRow * FindStep, FindsY + i / FindsInRow * FindStep, GuiItem.Size, GuiItem.Size);
            var cell = Widgets.cell(layout, place);
            cell.initialize(shown[i], null);
            // Keys should reach only the ways on, not the things on show.
            cell.Button.CanBeSelected = false;
            // Scaled to nothing until its turn comes in the sequence below.
            cell.Object.LocalScale = default;
            // The first waits 30 frames, the second 54, the eighth 198. Swelling takes 14, less
            // than the 24 between two, so each is done before the next begins.
            cell.Object.Sequence().Wait(FirstFind + i * NextFind).Call(static () => SEManager.Instance?.RequestSE(SE.preciousItem))
                .Append(cell.Object.TweenScale(Vector3.One, SwellFrames).SetCurve(Curve.OutBack));
        }
    }

    /// <summary>A little ground in the dark, and the lantern against which he leans.</summary>
    static void addRestingPlace(SceneObject layout)
    {
        Widgets.dusk(layout);
        Widgets.picture(layout, ThingSprites.glow, Grid.middle(0, 28, 330, 84)).Color = new(0.3f, 0.27f, 0.36f, 1);
        Widgets.picture(layout, ThingSprites.glow, Grid.middle(-56, -6, 230, 170)).Color = new(1, 0.6f, 0.25f, 0.6f);
        Widgets.picture(layout, ThingSprites.shadow, Grid.middle(4, 31, 170, 30)).Color = new(0.086f, 0.07f, 0.235f, 0.8f);
        var lamp = Widgets.picture(layout, TitleSprites.handLamp, Grid.middle(-56, -2, 0, 0));
        // The lamp was placed without a size, so its native size has to be set before it can be
        // doubled.
        lamp.SetNativeSize();
        lamp.Rect.SizeDelta *= 2;
    }

    /// <summary>The light is on the way home when they have something new to say there, else on the way forward; after a defeat on trying again.</summary>
    void addWays(SceneObject layout)
    {
        var system = SystemManager.current;
        bool isMine = GameManager.stageData is { Biome: BiomeId.Gem }, isGame = GameManager.Instance is { GameMode: GameMode.SlimeFever };
        // IsLikely decides where the focus goes. The three conditions follow from isCleared and
        // isFirstClear, so that a first victory points home, a later one to the map and a defeat
        // to another try.
        List<(SystemText Name, SpriteId Sign, Action Go, bool IsLikely)> ways = [(SystemText.GoHome, InterfaceSprites.home, system.loadSanctuaryWithAd, isFirstClear)];
        // The gem mine leaves only the way home, and the slime game has no way to the map.
        if (!isMine && !isGame) ways.Add((SystemText.WorldMap, InterfaceSprites.map, system.loadWorldmapWithAd, isCleared && !isFirstClear));
        if (!isMine) ways.Add((SystemText.Retry, InterfaceSprites.again, () => system.retryWithAd(isCleared), !isCleared));
        for (int i = 0; i < ways.Count; i++)
        {
            var (name, sign, go, isLikely) = ways[i];
            // Spreads the buttons evenly around the middle: three stand at -166, 0 and 166, two at
            // -83 and 83, a single one at 0.
            var button = addWay(layout, name, sign, (i - (ways.Count - 1) / 2f) * 166, () => leave(go));
            if (isLikely) focus.setDefault(button);
        }
    }

    protected override void update()
    {
        // The angle is taken from the step count and not added up, so it can't drift: 0.12 degrees
        // a step make a full turn in 3000 steps.
        if (isCleared && rays.Exists()) rays.LocalEuler = new(0, 0, -World.Steps * RayDegrees);
    }

    /// <summary>Gluttons and guesses of the dark hold no light that they could let go of.</summary>
    void addHomeNews() => SmallTalk.addNews(!isCleared ? ScenarioMessageId.News_Fell
        : !isFirstClear ? ScenarioMessageId.News_Won
        : GameManager.stageData is { isBoss: true } ? ScenarioMessageId.News_Keeper
        : ScenarioMessageId.News_First);

    /// <summary>
    /// Asks only after the first victory over one of the bosses in reviewPlaces, and only while
    /// isReviewShow is not set.
    /// </summary>
    bool isReviewDue() => isCleared && isFirstClear && !SystemManager.current.isReviewShow && GameManager.Instance is { GameMode: GameMode.Boss }
        && GameManager.stageData is { } place && reviewPlaces.Contains(place.ID);

    void leave(Action go)
    {
        if (!isReviewDue()) go();
        else
            Run(async () =>
            {
                // The way on is taken after the request, whatever the player has answered.
                await requestReview();
                go();
            });
    }

    /// <summary>Where nobody else asks, the game does. There is a page to write on where one has been set up.</summary>
    async Task requestReview()
    {
        // Starts the request but keeps the task, so that the flag is set before the wait and not
        // after it.
        var asked = SystemManager.current.requestReview();
        SystemManager.current.isReviewShow = true; // at once, or a second click would ask again
        // A true answer means that nothing more is to be asked here; otherwise the game shows its
        // own words.
        if (await asked) return;
        string words = TextTable.getMessage(ScenarioMessageId.Review);
        if (World.Services.Settings.Pages.GetValueOrDefault("review") is not { } page) await question.tell(words, null, Lifetime);
        else if (await question.confirm(words, null, Lifetime)) World.Services.Device.OpenPage(page);
    }
}
