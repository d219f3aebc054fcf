using System.Reflection;

namespace app.debug;

/// <summary>All code of the game, for tools that go through it as a whole: what play needs first comes first.</summary>
public static class GameCode
{
    public static readonly Assembly[] floors =
        [typeof(GameManager).Assembly, typeof(Scenes).Assembly, typeof(GameData).Assembly, typeof(ObjectPool).Assembly, typeof(Run).Assembly];

    public static IEnumerable<Type> types => floors.SelectMany(static floor => floor.GetTypes());
}
