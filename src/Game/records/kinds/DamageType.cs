namespace app;

public enum DamageType
{
    Physical, Magic, Energy,
}
