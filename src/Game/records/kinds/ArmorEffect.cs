namespace app;

public enum ArmorEffect
{
    Defence, Muscle, Intelligence, Vitality, Blessing, Max,
}
