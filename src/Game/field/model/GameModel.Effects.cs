namespace app;

/// <summary>The model's own effects and detachable parts, by index.</summary>
public abstract partial class GameModel
{
    public IReadOnlyList<ParticleSystem> ParticleObject { get; set; } = [];

    /// <summary>Parts that live with the model. What is made anew each time is named by its template, like a bullet.</summary>
    public IReadOnlyList<SceneObject> SubObject { get; set; } = [];

    public int getEffectCount() => ParticleObject.Count;

    /// <summary>Plays one of the model's effects, turned by an angle in radians and mirrored if asked. Null for an index that it doesn't have.</summary>
    public ParticleSystem? requestEffect(int index, float rotation = 0, bool flip = false, bool keepTransform = false)
    {
        if ((uint)index >= (uint)ParticleObject.Count)
        {
            Log.Warn("Model", $"Effect not found.{index}");
            return null;
        }
        var effect = ParticleObject[index];
        effect.Stop(); // or one that still sprays would not begin anew
        effect.Play();
        if (keepTransform) return effect;
        effect.StartRotation = rotation;
        var scale = effect.Object.LocalScale;
        effect.Object.LocalScale = scale with { X = flip ? -MathF.Abs(scale.X) : MathF.Abs(scale.X) };
        return effect;
    }

    /// <summary>Its particles run out.</summary>
    public void stopEffect(int index)
    {
        if ((uint)index < (uint)ParticleObject.Count) ParticleObject[index].Stop();
    }

    /// <summary>No more particles are made; also true for an effect that the model doesn't have.</summary>
    public bool isEffectFinished(int index) => (uint)index >= (uint)ParticleObject.Count || !ParticleObject[index].IsEmitting;

    /// <summary>Begins one of the parts anew at a place in the world, where it stays when the model moves on.</summary>
    public void activateObject(int index, Vector3 position)
    {
        if ((uint)index >= (uint)SubObject.Count || !SubObject[index].Exists()) return;
        var part = SubObject[index];
        if (GameManager.Instance is { } game) part.SetParent(game.temp);
        part.Active = false;
        part.Active = true;
        part.Position = position;
    }

    /// <summary>A spark in the colour of the weapon's element, or of the hit's where there is no weapon.</summary>
    public void playHitSpark(Vector3 position, ItemData? item, AttackElement element)
    {
        if (SystemManager.config.isFlag(ConfigFlag.LiteMode)) return;
        GameManager.Instance?.requestHitEffect(position, 0, HitSprite.Spark)?.dye(sparkColor(item, (BadStatus)element));
    }

    static Vector4 sparkColor(ItemData? item, BadStatus element) =>
        item == null && element is > BadStatus.None and < BadStatus.Max ? ColorResource.ElementColors.of(element) : ColorResource.ElementColors.of(item);
}
