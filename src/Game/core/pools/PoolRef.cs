namespace app;

/// <summary>
/// Keeps something pooled across frames. It is empty once the object has gone back to its pool, also when it lives again for somebody else.
/// </summary>
public readonly struct PoolRef<T>(T? held) where T : PooledObject
{
    readonly T? held = held;
    readonly int life = held?.life ?? 0;

    public T? value => held.Exists() && held.life == life ? held : null;

    public static implicit operator PoolRef<T>(T? thing) => new(thing);
}
