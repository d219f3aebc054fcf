/*
 * Asks for a common drop and gives it the food before setting its picture; without a drop nothing
 * happens.
 */
namespace app;

/// <summary>Something to eat.</summary>
public sealed record TreasureFoodContent(FoodKind food) : TreasureContent
{
    public override void spawn(Vector3 position, bool direct)
    {
        if (request(position) is not { } drop) return;
        drop.foodID = food;
        drop.setSprite();
        if (direct) drop.directPickup();
    }
}
