namespace app;

public enum SkillKind
{
    Passive, Dodge, Ult,
}
