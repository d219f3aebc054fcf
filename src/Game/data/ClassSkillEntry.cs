namespace app;

/// <summary>A class skill: the System texts of its name and description, and its value by level.</summary>
public sealed record ClassSkillEntry(int nameTextId, int descriptionTextId, float[] values);
