namespace app;

public enum MaterialId
{
    Base, Muscle, Intelligence, Energy, Defence, Vitality, Fire, Ice, Thunder, Light, Dark,
    BaseM, MuscleM, IntelligenceM, EnergyM, DefenceM, VitalityM, FireM, IceM, ThunderM, LightM, DarkM,
    BaseH, MuscleH, IntelligenceH, EnergyH, DefenceH, VitalityH, FireH, IceH, ThunderH, LightH, DarkH,
    End,

    /// <summary>Kinds in a class; an id is its class times this plus its kind.</summary>
    MaterialNum = 11,
    Class_Low = 0, Class_Middle = 11, Class_High = 22,

    /// <summary>The size of the count array, and "no material" among drops.</summary>
    MAX = 128,
}
