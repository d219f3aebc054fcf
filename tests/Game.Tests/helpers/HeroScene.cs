/// <summary>The real hero in the practice room, with the keys of a player and nobody else about.</summary>
sealed class HeroScene : IDisposable
{
    public readonly World world = new();
    public Player hero => GameManager.Instance!.primaryPlayer!;

    public HeroScene(WeaponKind? weapon = null)
    {
        GameData.current = new();
        SystemManager.current.resetPlayersHP();
        enter(PracticeScene.build);
        if (weapon is { } kind) hero.weaponA = make(kind);
    }

    public void enter(Template place)
    {
        world.Load(place);
        steps(3);
    }

    public ItemData make(WeaponKind kind) => ParameterMaster.makeWeapon(hero.level, ItemRarity.Common, kind);

    public void steps(int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }

    public void press(string action, int frames = 1) => world.Devices.Play(action, frames);
    public void push(float x, float y, int frames) => world.Devices.PlayMove(new(x, y), frames);

    /// <summary>He is hit in the next frame, and that frame passes.</summary>
    public void strike(CollisionData? blow = null, int level = 1)
    {
        var foe = new Foe { blow = (blow ?? new()) with { Shapes = [new(default, default, 10, true)] }, level = level, COGOffset = 16 };
        world.Spawn(() => { var made = new SceneObject("foe"); made.Add<CollisionContoller>(); made.Add(foe); return made; }, hero.position);
        steps(1);
        foe.Object.Destroy();
    }

    sealed class Foe : GameModel
    {
        public required CollisionData blow { get; init; }
        protected override void preUpdate() => requestCollider(blow);
    }

    /// <summary>The frames in which he enters another state, counted from this one.</summary>
    public List<(int frame, PlayerStateId state)> watch(int frames)
    {
        var seen = new List<(int, PlayerStateId)>();
        int last = hero.getCurrentStateID();
        for (int i = 0; i < frames; i++)
        {
            steps(1);
            if (hero.getCurrentStateID() == last) continue;
            last = hero.getCurrentStateID();
            seen.Add((i, (PlayerStateId)last));
        }
        return seen;
    }

    public void Dispose()
    {
        world.Close();
        GameData.current = new();
    }
}
