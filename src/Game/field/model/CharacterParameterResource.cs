namespace app;

/// <summary>The numbers of one kind of character.</summary>
public sealed record CharacterParameterResource
{
    public const int BASE_RATIO = 2;

    /// <summary>The circle with which characters push each other; none at 0.</summary>
    public float PressRadius { get; init; } = 16;
    public Vector3 PressOffset { get; init; } = new(0, 16, 0);
    public float DefaultWeight { get; init; } = 100;

    public float MoveSpeed { get; init; } = 1;

    /// <summary>A factor on the hit points of an enemy's level. It comes from the kind's row in <see cref="EnemyKind"/>, as does the reward.</summary>
    public float HPRate { get; init; } = 1;

    /// <summary>How much a character bears before it staggers, and what it regains a frame.</summary>
    public float Durability { get; init; } = 100;
    public float DurabilityRecovery { get; init; } = 0.5f;

    /// <summary>In cells: beyond it an enemy runs after its target.</summary>
    public float ChaseRange { get; init; } = 1.5f;

    /// <summary>The frames between an enemy's attacks.</summary>
    public float AttackTiming { get; init; } = 120;

    public bool IsBoss { get; init; }

    /// <summary>How far wind and blows carry it.</summary>
    public float KnockBackRate { get; init; } = 1;

    public CharacterFlags Flags { get; init; }

    /// <summary>Gems and experience for its defeat, in halves.</summary>
    public int Ratio { get; init; } = BASE_RATIO;

    /// <summary>Nothing reads it: an enemy leaves what its place has, see <see cref="WMData.materials"/>.</summary>
    public IReadOnlyList<MaterialId> DropMaterials { get; init; } = [];

    public bool hasFlag(CharacterFlags mask) => (Flags & mask) != 0;
}
