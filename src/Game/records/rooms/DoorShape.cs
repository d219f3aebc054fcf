namespace app;

/// <summary>
/// How a drawn room is laid into an area so that its doors fit. Rooms are drawn for five classes of doors: 0 below; 1 right and below;
/// 2 above and below; 3 right, above and below; 4 none or all.
/// </summary>
public readonly record struct DoorShape(int doorClass, bool transpose, bool flipX, bool flipY)
{
    const int Last = AreaTemplate.Side - 1;

    /// <summary>By <see cref="AreaDirection"/>.</summary>
    static readonly DoorShape[] shapes =
    [
        new(4, false, false, false), new(0, true, false, false), new(0, true, true, false), new(2, true, false, false),
        new(0, false, false, true), new(1, false, true, true), new(1, false, false, true), new(3, true, false, false),
        new(0, false, false, false), new(1, false, true, false), new(1, false, false, false), new(3, true, false, true),
        new(2, false, false, false), new(3, false, true, false), new(3, false, false, false), new(4, false, false, false),
    ];

    public static DoorShape of(AreaDirection doors) => shapes[(int)doors];

    /// <summary>The drawn cell that comes to lie on a cell of the inside.</summary>
    public int indexAt(int x, int y)
    {
        if (flipX) x = Last - x;
        if (flipY) y = Last - y;
        return transpose ? x * AreaTemplate.Side + y : y * AreaTemplate.Side + x;
    }

    /// <summary>Where a drawn trap shoots once its room is laid.</summary>
    public Direction8 directionOf(EditTileKind trap)
    {
        bool isAcross = (trap is EditTileKind.TrapR or EditTileKind.TrapL) != transpose, isBack = trap is EditTileKind.TrapL or EditTileKind.TrapD;
        return isAcross ? isBack != flipX ? Direction8.Left : Direction8.Right : isBack != flipY ? Direction8.Down : Direction8.Up;
    }
}
