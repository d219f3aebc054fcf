namespace app;

/// <summary>A class's skills by <see cref="SkillKind"/>.</summary>
public sealed record ClassSkillSet(ClassSkillEntry[] skills);
