namespace Engine;

/// <summary>Stands on an id whose content a later version makes. The content check counts it apart, and play shows a stand-in.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PlannedAttribute : Attribute;
