namespace app;

/// <summary>Who the model is, where it stands, and where its target is. Angles are radians, counter-clockwise from the right.</summary>
public abstract partial class GameModel
{
    GameModel? ownOwner;
    ModelCategory ownCategory = ModelCategory.Enemy;

    /// <summary>Who made this one: a bullet's shooter, the body of a boss's part.</summary>
    public GameModel? owner
    {
        get => ownOwner;
        set
        {
            if (value == this) Log.Error("Model", "オーナーが自分自身です"); // it would own itself
            else ownOwner = value;
        }
    }

    public GameModel topOwner
    {
        get
        {
            var top = this;
            while (top.ownOwner != null) top = top.ownOwner;
            return top;
        }
    }

    /// <summary>The side that the top owner is on.</summary>
    public ModelCategory category { get => topOwner.ownCategory; set => ownCategory = value; }

    public virtual Vector3 position { get => Object.Position; set => Object.Position = value; }
    public Quaternion rotation { get => Object.Rotation; set => Object.Rotation = value; }

    /// <summary>How high the centre of gravity lies above the position.</summary>
    public float COGOffset { get; set; }
    public Vector3 cog => position + new Vector3(0, COGOffset, 0);

    /// <summary>How far a leap has raised it above its place on the ground, where its shadow stays.</summary>
    public float lift { get; set; }
    public virtual Vector3 groundPosition => new(position.X, position.Y - lift, 0);

    public float moveDirection { get; set; }

    /// <summary>A facing that behaviours keep for themselves.</summary>
    public int direction { get; set; }

    /// <summary>Its sprites are drawn facing left instead of right.</summary>
    public bool InverseScale { get; set; }
    public bool isFlip => Object.LocalScale.X < 0;
    public void flipScale(bool flip) => Object.LocalScale = Object.LocalScale with { X = flip != InverseScale ? -1 : 1 };

    PoolRef<GameModel> heldTarget;

    /// <summary>Null once that model's life is over.</summary>
    public GameModel? targetModel { get => heldTarget.value; set => heldTarget = value; }
    public Vector3 targetPosition { get; set; }

    /// <summary>Beyond it an enemy runs after its target, in units.</summary>
    public float chaseRange { get; set; } = 96;

    /// <summary>The world's origin if there is no target.</summary>
    public Vector3 targetCOG => targetModel?.cog ?? default;
    public float targetDistance => MathF.Sqrt(targetDistanceSQ);
    public float targetDistanceSQ => VectorMath.distanceSQ(targetCOG, cog);

    /// <summary>From the position, not from the centre of gravity.</summary>
    public float targetDirection => MathUtil.angle(targetCOG - position);

    public void setMoveDirection(int eighth)
    {
        if (eighth is >= 0 and < 8) moveDirection = eighth * MathF.PI / 4;
    }

    public Direction4 getDirection() => getDirection(moveDirection);
    public Direction2 getDirection2() => getDirection2(moveDirection);

    public static Direction2 getDirection2(float angle) => MathF.Abs(angle) < MathF.PI / 2 ? Direction2.Right : Direction2.Left;

    public static Direction4 getDirection(float angle) => angle switch
    {
        >= MathF.PI / 4 and <= MathF.PI * 3 / 4 => Direction4.Up,
        >= -MathF.PI / 4 and <= MathF.PI / 4 => Direction4.Right,
        >= -MathF.PI * 3 / 4 and <= -MathF.PI / 4 => Direction4.Down,
        _ => Direction4.Left,
    };

    public static float direction2rad(Direction4 direction) => direction switch
    {
        Direction4.Up => MathF.PI / 2,
        Direction4.Down => -MathF.PI / 2,
        Direction4.Left => MathF.PI,
        _ => 0,
    };

    public static float direction2rad(Direction8 direction) => direction switch
    {
        >= Direction8.RightUp and <= Direction8.Left => (int)direction * MathF.PI / 4,
        >= Direction8.LeftDown and <= Direction8.RightDown => ((int)direction - 8) * MathF.PI / 4,
        _ => 0,
    };
}
