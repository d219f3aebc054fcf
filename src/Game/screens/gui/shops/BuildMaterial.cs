/*
 * Pairs a material with the count needed, and compares it with the current inventory at each read.
 */
namespace app.gui;

public readonly record struct BuildMaterial(MaterialId materialId, int count)
{
    public bool enough => GameData.current.inventory.getMaterial(materialId) >= count;
}
