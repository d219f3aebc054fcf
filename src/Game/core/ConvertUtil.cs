using System.Runtime.CompilerServices;

namespace app;

public static class ConvertUtil
{
    /// <summary>The number of an enumeration value, without boxing it.</summary>
    public static int toInt<T>(T value) where T : struct, Enum => Unsafe.SizeOf<T>() switch
    {
        1 => Unsafe.BitCast<T, byte>(value),
        2 => Unsafe.BitCast<T, short>(value),
        8 => (int)Unsafe.BitCast<T, long>(value),
        _ => Unsafe.BitCast<T, int>(value),
    };
}
