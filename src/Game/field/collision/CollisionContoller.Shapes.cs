namespace app;

/// <summary>Where the shapes are.</summary>
public sealed partial class CollisionContoller
{
    Vector3 centre => BaseTransform?.Position ?? model?.cog ?? default;

    /// <summary>An attack turns with its model, unless its data says otherwise, and grows with its reach.</summary>
    public Capsule2D getAttackCapsule(CollisionData record)
    {
        var shape = record.Shapes[0];
        shape.p0 *= scale;
        shape.p1 *= scale;
        if (BaseTransform == null && model != null)
        {
            if (record.hasAttr(CollisionAttr.FlipOnly))
            {
                if (model.isFlip) shape.flipX();
            }
            else if (!record.hasAttr(CollisionAttr.NoRot)) shape.rotate(model.moveDirection);
        }
        var origin = new Vector2(centre.X, centre.Y);
        shape.p0 += origin;
        shape.p1 += origin;
        shape.radius *= model?.attackRange ?? 1;
        return shape;
    }

    /// <summary>A body is only moved; its first circle counts.</summary>
    public Capsule2D getDamageCapsule(int i)
    {
        var shape = damages[i].Shapes[0];
        shape.p0 += new Vector2(centre.X, centre.Y);
        return shape;
    }
}
