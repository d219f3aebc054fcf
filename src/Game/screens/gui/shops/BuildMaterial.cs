namespace app.gui;

/// <summary>So many of a material are needed.</summary>
public readonly record struct BuildMaterial(MaterialId materialId, int count)
{
    public bool enough => GameData.current.inventory.getMaterial(materialId) >= count;
}
