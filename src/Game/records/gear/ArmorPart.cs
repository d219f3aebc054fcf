namespace app;

/// <summary>The pieces of which a worn armour is drawn.</summary>
public enum ArmorPart
{
    Armor, Helm, Leg, UArm, LArm,
}
