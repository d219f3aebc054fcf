namespace Engine;

/// <summary>Builds an inactive object with its children, components and settings. A scene is a template, too.</summary>
public delegate SceneObject Template();
