namespace app;

public enum DummyState { Wait, Damage, Die }

/// <summary>A man of straw. He takes every blow by the enemies' rules, never dies of one, and two seconds after the last he is whole again and goes back to his post.</summary>
public sealed class TrainingDummy : Enemy
{
    const float HealAfter = 120, ReelFrames = 30, Pace = 3;

    static readonly CharacterParameterResource numbers = new()
    {
        PressRadius = 12, PressOffset = new(0, 8, 0), KnockBackRate = 0, Durability = 100, Flags = CharacterFlags.Fixed,
    };
    static readonly CollisionData body = new() { Name = "body", Category = CollisionCategory.Damage, Shapes = [new(default, default, 13, true)] };

    float regenDelay;
    Vector3 post;

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<DummyState>();
        createState(DummyState.Wait).addEmpty();
        createState(DummyState.Damage).addWait(ReelFrames).addFinishedEvent(gotoWait);
        createState(DummyState.Die).addEmpty();
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (pressBody != null) pressBody.isFixed = true;
        level = GameManager.Instance?.primaryPlayer?.level ?? level;
        post = position;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (hp == maxHP && position == post) regenDelay = HealAfter;
        else if ((regenDelay -= deltaTime) <= 0)
        {
            fillHP();
            float step = Pace * deltaTime; // a dark hole drags him off
            warp(Vector3.Distance(position, post) <= step ? post : position + VectorMath.toward(position, post) * step);
        }
    }

    public override void receiveHit(HitInfo hit, GameModel attacker, int parts)
    {
        base.receiveHit(hit, attacker, parts);
        regenDelay = HealAfter;
    }

    /// <summary>The last point stays.</summary>
    public override void setHP(int value) => base.setHP(Math.Max(value, 1));

    public static SceneObject build()
    {
        var made = new SceneObject("dummy");
        var figure = new SceneObject("body", made);
        var picture = figure.Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.dummy) });
        made.Add(new CollisionContoller());
        made.Add(new TrainingDummy { EnemyID = EnemyId.Dummy, Parameter = numbers, Body = body, BodyTransform = figure, LinkedSprites = [picture] });
        return made;
    }
}
