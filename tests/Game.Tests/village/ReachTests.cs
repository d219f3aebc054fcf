/// <summary>Where people stand and what they would use there, in every place that is drawn by hand.</summary>
public sealed class ReachTests : IDisposable
{
    const int ArmsLength = 48, Girth = 13, Tall = 50;

    readonly HeroScene scene = new();

    public void Dispose() => scene.Dispose();

    public static TheoryData<string> places => [.. Scenes.names.Where(static name => name.StartsWith("UQ_")), "Sanctuary"];

    [Theory]
    [MemberData(nameof(places))]
    public void Whoever_stands_before_a_thing_uses_that_one(string place)
    {
        for (int i = 0; i < 64; i++) GameData.current.purchaseUpgrade(i);
        scene.enter(place == "Sanctuary" ? Sanctuary.buildLate : Scenes.find(place)!);
        scene.steps(60);
        var wrong = new List<string>();
        foreach (var thing in EnemyManager.Instance!.interactables.Where(static thing => thing.Object.IsActiveInScene && thing.isActive))
        {
            int away = Enumerable.Range(0, ArmsLength).FirstOrDefault(away => isFree(thing.Object.Position - new Vector3(0, away, 0)), -1);
            if (away < 0) continue; // a fence keeps him from its front
            scene.hero.warp(thing.Object.Position - new Vector3(0, away, 0));
            scene.hero.moveDirection = MathF.PI / 2;
            scene.steps(1);
            var used = InteractableManager.Instance!.targetInteractable;
            if (used != thing) wrong.Add($"{thing.Object.Name}: {used?.Object.Name ?? "nothing"}");
            scene.hero.warp(thing.Object.Position); // as if he stood beside it
            GameManager.Instance!.gameCamera!.reset(scene.hero);
            float height = Camera.Main!.ToScreen(scene.hero.position + GameConstants.upright * Tall).Y;
            if (height > scene.world.Screen.Height) wrong.Add($"{thing.Object.Name}: he is out of the picture");
        }
        Assert.Empty(wrong);
    }

    /// <summary>Most come from below; whoever comes from behind is kept further away by the ring.</summary>
    [Theory]
    [InlineData(-60)]
    [InlineData(72)]
    public void A_portal_answers_from_both_sides(int away)
    {
        var portal = scene.world.Spawn(Portals.of(PortalType.Warp), scene.hero.position);
        scene.hero.warp(portal.Position + new Vector3(0, away, 0));
        scene.steps(1);
        Assert.Same(portal.Get<WorldPortal>(), InteractableManager.Instance!.targetInteractable);
    }

    [Fact]
    public void The_sign_of_a_thing_stays_over_it_at_the_pictures_edge()
    {
        var chest = scene.world.Spawn(Chests.chest, scene.hero.position + new Vector3(220, 0, 0));
        scene.steps(2);
        var signs = new List<Icon>();
        foreach (var root in scene.world.Roots) root.GetAllBelow(signs);
        var sign = signs.Single(sign => sign.target == chest.Get<TreasureBox>());
        Assert.Equal(Camera.Main!.ToScreen(chest.Position).X, Camera.Main.ToScreen(sign.Object.Position).X, 1f);
    }

    static bool isFree(Vector3 place) => !TerrainManager.Instance!.contact(place + new Vector3(0, 10, 0), Girth, ColliderType.Obstacle);
}
