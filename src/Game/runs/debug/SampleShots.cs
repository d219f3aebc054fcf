namespace app.debug;

/// <summary>A shot of every kind with its plain numbers, for those who measure, compare and look.</summary>
public static class SampleShots
{
    static readonly CollisionData touch = new() { Shapes = [new(default, default, 8, true)] },
        blast = new() { Shapes = [new(default, default, 48, true)], Effect = HitEffectKind.Blow },
        beam = new() { Shapes = [new(default, new(16, 0), 8, false)] }, front = new() { Shapes = [new(new(0, -2), new(0, 2), 6, false)] };

    static readonly ParticleSettings explosion = PooledTemplates.once(EffectSprites.explosion), dust = PooledTemplates.once(EffectSprites.land);

    public static SceneObject straight() => Shots.build(new BulletStraight { Shape = touch }, ShotSprites.foeFire);
    public static SceneObject delayStraight() => Shots.build(new BulletDelayStraight { Shape = touch }, ShotSprites.foeIce);
    public static SceneObject delayHoming() => Shots.build(new BulletDelayHoming { Shape = touch }, ShotSprites.foeDark);
    public static SceneObject axe() => Shots.build(new BulletAxe { Shape = touch }, ShotSprites.axe);
    public static SceneObject boomerang() => Shots.build(new BulletBoomerang { Shape = touch }, ShotSprites.boomerang);
    public static SceneObject circular() => Shots.build(new BulletCircular { Shape = touch }, ShotSprites.foeWind);
    public static SceneObject barrier() => Shots.build(new BulletBarrier { Shape = touch }, ShotSprites.balls[0]);
    public static SceneObject reflection() => Shots.build(new BulletReflection { Shape = touch, Speed = 3 }, ShotSprites.foeMagma);
    public static SceneObject bomb() => Shots.build(new BulletBomb { Blast = blast }, ShotSprites.foeBomb, explosion);
    public static SceneObject homingBomb() => Shots.build(new BulletHomingBomb { Touch = touch, Blast = blast }, ShotSprites.homingBomb, explosion);
    public static SceneObject parabora() => Shots.build(new BulletParabora { Shape = blast }, ShotSprites.foeIron, explosion);
    public static SceneObject delayExplosion() => Shots.build(new BulletDelayExplosion { Blast = blast, WarningSize = 3 }, ShotSprites.foeBomb, explosion);
    public static SceneObject stay() => Shots.build(new BulletStay { Shape = blast }, ShotSprites.poison);
    public static SceneObject lasting() => Shots.build(new BulletStay { Shape = blast, Always = true, Delay = 60, Duration = 30 }, ShotSprites.poison);
    public static SceneObject installation() => Shots.build(new BulletInstallation { Shape = blast }, ShotSprites.rockThorns, dust);
    public static SceneObject cyclone() => Shots.build(new BulletCyclone { Shape = blast }, ShotSprites.cyclone, dust);
    public static SceneObject darkImpulse() => Shots.build(new BulletDarkImpulse { Shape = blast }, ShotSprites.balls[5], explosion, dust);
    public static SceneObject iceBeam() => Shots.build(new BulletIceBeam { Shape = front }, HeroSprites.empty);
    public static SceneObject lightCube() => Shots.build(new BulletLightCube { Child = straight }, ShotSprites.cube);
    public static SceneObject generator() => Shots.build(new BulletDelayGenerator { Child = stay, MaxCount = 3, Timing = 10, RandomRange = 2 }, ShotSprites.seed);
    public static SceneObject powerup() => Shots.build(new BulletPowerup(), ShotSprites.barrier);

    /// <summary>Tells of its beginning and of its end in every way there is.</summary>
    public static SceneObject announced()
    {
        var shot = Shots.build(new BulletStay { Shape = touch, Erase = EraseMode.Fadeout }, ShotSprites.foeMagma);
        var trail = new SceneObject("trail", shot);
        trail.Add(new ParticleSystem { Settings = PooledTemplates.running(EffectSprites.land), StartsByItself = false, Layer = SortingLayer.Effect });
        var glow = new SceneObject("glow", shot) { Active = false };
        glow.Add(new Lamp { Radius = 60, Color = Hearths.fireGlow });
        var flash = new SceneObject("flash", shot);
        flash.Add(new SpriteRenderer { Layer = SortingLayer.Effect });
        var work = SpriteWork.of(EffectSprites.explosion);
        flash.Add(new SpriteAnimation { CustomWork = [new(work.Sprites, work.Duration)], workIndex = 0 });
        shot.Get<Bullet>()!.Executor.AddRange([
            new() { EType = ExecuterEvent.Setup, AType = ExecuterAction.CommonSE, SEID = SE.shotAppears, Attenuation = true },
            new() { EType = ExecuterEvent.Setup, AType = ExecuterAction.PlayParticle, Target = trail },
            new() { EType = ExecuterEvent.Setup, AType = ExecuterAction.Activate, Target = glow },
            new() { EType = ExecuterEvent.Erase, AType = ExecuterAction.StopParticle, Target = trail },
            new() { EType = ExecuterEvent.Erase, AType = ExecuterAction.PlaySpriteAnimation, Target = flash },
        ]);
        return shot;
    }

    public static SceneObject flail() => Shots.build(new BulletFlail { Swing = touch, Spin = touch }, ShotSprites.mace, dust);
    public static SceneObject thunderBeam() => Shots.build(new BulletThunderBeam { Shape = beam }, ShotSprites.thunderBeam[0]);
}
