namespace app;

/// <summary>Presses that are kept until he may answer them.</summary>
[Flags]
public enum ReservedCommand
{
    None = 0, AttackA = 1, AttackB = 2, SkillA = 4, SkillB = 8, Dodge = 16,
    Skills = SkillA | SkillB, All = 31,
}
