namespace app;

/// <summary>One material. It is credited when it is picked up.</summary>
public sealed record TreasureMaterialContent(MaterialId material) : TreasureContent
{
    public override void spawn(Vector3 position, bool direct)
    {
        if (request(position) is not { } drop) return;
        drop.materialID = material;
        drop.setSprite();
    }
}
