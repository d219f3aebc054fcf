namespace app;

/// <summary>A clip for so many frames, and what is seen with it.</summary>
sealed record Act(string Clip, int Length, params Cue[] Cues)
{
    /// <summary>The hand holds nothing, or lets go at a frame.</summary>
    public bool Empty { get; init; }
    public int Throws { get; init; } = int.MaxValue;

    /// <summary>A flail's ball goes round.</summary>
    public bool Swings { get; init; }
}

/// <summary>An effect at a frame, so far to the right of and above the feet. Without a clip it is the bow's arrow.</summary>
sealed record Cue(int Frame, ClipId? Clip, float X, float Y, float Size = 1, bool IsRising = false, float Speed = 0, float Rise = 0, int Life = 0)
{
    /// <summary>By element, the light that it throws.</summary>
    public int Glow { get; init; }

    /// <summary>It lies on the floor, under his feet.</summary>
    public bool IsFlat { get; init; }
}

/// <summary>Goes through his acts for ever.</summary>
sealed class Fencer : Component
{
    const float SwingFrames = 48, Reach = 96, Turns = 1.2f, FistHeight = 32;
    static readonly Vector3 tilt = new(Camera.FieldTilt, 0, 0);

    readonly List<SpriteRenderer> held = [];
    int act, frame;
    SceneObject? ball;
    SpriteRenderer? chain;

    public required Act[] acts { get; init; }
    public required WeaponKind kind { get; init; }

    public static void place(SceneObject scene, Vector3 position, WeaponKind kind, Act[] acts)
    {
        var sheet = Assets.Get(HeroSprites.sheet);
        var figure = new SceneObject(kind.ToString(), scene) { LocalPosition = position, LocalEuler = tilt };
        figure.Add<SortingGroup>();
        StandingThings.shade(figure, 32);
        figure.Build(sheet, HeroSprites.rig.Name);
        figure.Add(new Animator { Clips = sheet.Clips });
        figure.Add(new Fencer { acts = acts, kind = kind });
    }

    protected override void OnStart()
    {
        (act, frame) = (acts.Length - 2, acts[^2].Length); // he begins with the last, which is a rest
        var parts = new List<SpriteRenderer>();
        Object.GetAllBelow(parts, true);
        foreach (var part in parts)
        {
            SpriteId? sprite = part.Object.Name switch
            {
                "Weapon" when kind is not (WeaponKind.Bare or WeaponKind.Fist or WeaponKind.Flail) => HeroSprites.weapons[(int)kind][1],
                "ArmFD" or "ArmBD" when kind == WeaponKind.Fist => HeroSprites.weapons[(int)kind][1],
                "StringU" when kind == WeaponKind.Bow => HeroSprites.bowstring[0],
                "StringD" when kind == WeaponKind.Bow => HeroSprites.bowstring[1],
                "Arrow" when kind == WeaponKind.Bow => HeroSprites.arrows[1],
                _ => null,
            };
            if (sprite is not { } id) continue;
            part.Sprite = Assets.Get(id);
            if (kind != WeaponKind.Fist) held.Add(part);
        }
    }

    protected override void OnUpdate()
    {
        if (++frame >= acts[act].Length)
        {
            (act, frame) = ((act + 1) % acts.Length, 0);
            Object.Get<Animator>()!.CrossFade(Animator.Hash(acts[act].Clip), 4);
        }
        var now = acts[act];
        foreach (var part in held) part.Enabled = !now.Empty && frame < now.Throws;
        foreach (var cue in now.Cues)
            if (cue.Frame == frame) show(cue);
        swing(now.Swings ? frame / SwingFrames : 1);
    }

    void show(Cue cue)
    {
        var effect = new SceneObject("effect", Object.Parent) { LocalPosition = Object.Position + new Vector3(cue.X, cue.Y, 0), LocalEuler = tilt,
            LocalScale = new(cue.Size) };
        var picture = effect.Add(new SpriteRenderer { Layer = cue.IsFlat ? SortingLayer.Shadow : SortingLayer.Effect, FlipY = cue.IsRising });
        float life = cue.Life;
        if (cue.Clip is { } clip)
        {
            var clips = Assets.Get(new SheetId(clip.Sheet)).Clips;
            effect.Add(new Animator { Clips = clips }).Play(clip.Name);
            if (life == 0) life = clips.Find(clip.Name)!.Length;
        }
        else
        {
            picture.Sprite = Assets.Get(HeroSprites.arrows[1]);
            var wake = new SceneObject("wake", effect) { LocalPosition = new(-9, 0, 0) };
            wake.Add(new SpriteRenderer { Layer = SortingLayer.Effect, Order = -1 });
            wake.Add(new Animator { Clips = Assets.Get(new SheetId(ShotSprites.wake.Sheet)).Clips }).Play(ShotSprites.justWake.Name);
        }
        if (cue.Glow > 0) effect.Add(new Lamp { Radius = 70, Color = EffectSprites.glows[cue.Glow] });
        effect.Add(new Flight { speed = new(cue.Speed, cue.Rise, 0), life = life });
    }

    /// <summary>Out, round, and back again: the ball on its chain.</summary>
    void swing(float share)
    {
        if (ball == null)
        {
            if (share >= 1) return;
            ball = new SceneObject("ball", Object.Parent) { LocalEuler = tilt };
            ball.Add(new SpriteRenderer { Sprite = Assets.Get(HeroSprites.weapons[(int)kind][1]), Layer = SortingLayer.Effect, Order = 1 });
            var tail = new SceneObject("tail", ball);
            tail.Add(new SpriteRenderer { Layer = SortingLayer.Effect });
            tail.Add(new Animator { Clips = Assets.Get(new SheetId(ShotSprites.whirl.Sheet)).Clips }).Play(ShotSprites.whirl.Name);
            chain = new SceneObject("chain", Object.Parent).Add(new SpriteRenderer { Sprite = Assets.Get(ShotSprites.chain), Tiles = true });
        }
        (ball.Active, chain!.Object.Active) = (share < 1, share < 1);
        if (share >= 1) return;
        const float start = MathF.PI / 8;
        float reach = Math.Min(2 * MathF.Sin(MathF.PI * share), 1), blend = 1 - MathF.Cos(reach * MathF.PI / 2),
            angle = start - share * MathF.Tau * Turns;
        var way = Vector3.Lerp(VectorMath.unit(start) * reach, VectorMath.unit(angle), blend) * Reach;
        Vector3 fist = Object.Position + new Vector3(0, FistHeight, 0);
        ball.Position = fist + way;
        ball.LocalEuler = tilt with { Z = MathUtil.toDegrees(angle) };
        ball.Children[0].Active = blend > 0.9f;
        chain.Object.Position = fist;
        chain.Object.LocalEuler = tilt with { Z = MathUtil.toDegrees(MathF.Atan2(way.Y, way.X)) };
        chain.Size = new(Math.Max(way.Length(), 1), 7);
    }

    /// <summary>An effect's own way, and its end.</summary>
    sealed class Flight : Component
    {
        const float Weight = 0.22f;
        bool isThrown;

        public required Vector3 speed { get; set; }
        public required float life { get; set; }

        protected override void OnStart() => isThrown = speed.Y != 0;

        protected override void OnUpdate()
        {
            Object.Position += speed;
            if (isThrown) speed -= new Vector3(0, Weight, 0);
            // A burst's light goes out long before its last bits.
            if (speed == default && Object.Get<Lamp>() is { } lamp) lamp.Color *= 0.9f;
            if (--life < 0) Object.Destroy();
        }
    }
}
