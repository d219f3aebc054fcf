namespace app;

public enum GearRecordKind
{
    Equipment, Ring,
}
