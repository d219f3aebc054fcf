namespace app;

/// <summary>A class skill: its name, what its value means, and its value by level.</summary>
public sealed record ClassSkillEntry(SystemText nameTextId, SystemText descriptionTextId, float[] values);
