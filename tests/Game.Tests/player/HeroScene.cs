using app.debug;

/// <summary>The real hero on an open floor, with the keys of a player and nobody else about.</summary>
sealed class HeroScene : IDisposable
{
    public readonly World world = new();
    public readonly Player hero;

    public HeroScene(WeaponKind? weapon = null, int level = 1)
    {
        GameData.current = new();
        world.Load(DuelScene.build);
        steps(2);
        foreach (var enemy in EnemyManager.Instance!.enemyWorks.ToArray()) enemy.kill();
        hero = GameManager.Instance!.primaryPlayer!;
        hero.setLevel(level);
        if (weapon is { } kind) hero.weaponA = make(kind);
        steps(1);
    }

    public ItemData make(WeaponKind kind) => ParameterMaster.makeWeapon(hero.level, ItemRarity.Common, kind);

    public void steps(int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }

    public void press(string action, int frames = 1) => world.Devices.Play(action, frames);

    /// <summary>The frames in which he enters another state, counted from this one.</summary>
    public List<(int frame, PlayerStateId state)> watch(int frames)
    {
        var seen = new List<(int, PlayerStateId)>();
        int last = hero.getCurrentStateID();
        for (int i = 0; i < frames; i++)
        {
            world.Step();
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
