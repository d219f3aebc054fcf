namespace app.manager;

/// <summary>Keeps circles out of the walls.</summary>
public sealed partial class TerrainManager
{
    const int Tries = 3;
    static readonly Vector4 pushed = new(1, 1, 0, 0.9f);

    readonly Queue<MoveCheckRequest> moveChecks = new();

    /// <summary>
    /// One step of a circle. True when something holds it: then the point is where it may stand, slid along the wall unless that is unwanted,
    /// and the contact is the last one that was met. Heights don't count; the point keeps that of the end.
    /// </summary>
    public bool adjust(Vector3 from, Vector3 to, float radius, ColliderType mask, out Vector3 point, out TerrainContact contact, bool noSlide = false)
    {
        if (closest(from, radius, mask, out contact))
        {
            point = pushOutOfWalls(radius, mask, ref contact) with { Z = to.Z };
            return true;
        }
        point = to;
        if (!closest(from, to, radius, mask, out contact)) return false;
        for (int i = 1; i < Tries; i++)
        {
            var free = contact.point + contact.normal * (radius + 1);
            point = (noSlide ? free : free + slide(from, point, free, contact.normal)) with { Z = to.Z };
            show(contact, point, radius);
            if (!closest(from, point, radius, mask, out var next)) return true;
            contact = next;
        }
        point = new(from.X, from.Y, to.Z);
        return true;
    }

    Vector3 pushOutOfWalls(float radius, ColliderType mask, ref TerrainContact contact)
    {
        for (int i = 1; ; i++)
        {
            var point = contact.point + contact.normal * (radius + 0.1f);
            show(contact, point, radius);
            if (i == Tries || !closest(point, radius, mask, out var next)) return point;
            contact = next;
        }
    }

    static void show(in TerrainContact contact, Vector3 point, float radius)
    {
        IDebugView.Instance?.drawSphere(point, radius, 0, pushed);
        IDebugView.Instance?.drawLine(contact.point, point, 0, pushed);
    }

    /// <summary>What is left of the move goes on along the wall: all of it at a grazing touch, nothing head on.</summary>
    static Vector3 slide(Vector3 from, Vector3 to, Vector3 free, Vector3 normal)
    {
        Vector2 way = new(to.X - from.X, to.Y - from.Y);
        float length = way.Length();
        if (length <= 0.00001f) return default;
        way /= length;
        float rest = MathF.Abs(length - VectorMath.distance2D(free, from)), aside = normal.X * way.Y - way.X * normal.Y;
        if (rest * MathF.Abs(aside) <= 0.00001f) return default;
        float share = MathUtil.ease(1 - MathF.Abs(way.X * normal.X + way.Y * normal.Y), EaseMode.EaseOut, EaseCurve.Expo);
        return new Vector3(-normal.Y, normal.X, 0) * (MathF.Sign(aside) * rest * share);
    }

    internal void enqueue(MoveCheckRequest request) => moveChecks.Enqueue(request);

    /// <summary>Answers one question a step, so that many enemies may ask.</summary>
    void processMoveChecks()
    {
        while (moveChecks.TryDequeue(out var request))
        {
            if (!request.owner.Exists()) continue;
            request.answer(adjust(request.from, request.to, MoveCheckRequest.Radius, request.mask, out _, out _));
            return;
        }
    }
}
