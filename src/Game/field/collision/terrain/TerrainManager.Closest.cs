namespace app.manager;

/// <summary>Which edge does a circle touch, standing or on its way?</summary>
public sealed partial class TerrainManager
{
    // A path that crosses an edge is this close to it at most, after rounding.
    const float Crossing = 0.001f;

    /// <summary>The nearest edge within the radius of a point.</summary>
    public bool closest(Vector3 point, float radius, ColliderType mask, out TerrainContact contact)
    {
        contact = TerrainContact.None;
        var centre = new Vector2(point.X, point.Y);
        var edges = new TerrainEdges(this, centre - new Vector2(radius), centre + new Vector2(radius), mask);
        while (edges.next())
        {
            var found = Vector2.Clamp(centre, edges.start, edges.end);
            float distance = Vector2.Distance(found, centre);
            if (distance < radius && distance < contact.distance) contact = new(distance, new(found, 0), new(edges.normal, 0), edges.type);
        }
        return contact.type != ColliderType.None;
    }

    /// <summary>The edge that a moving circle touches, the one whose contact lies nearest to the start.</summary>
    public bool closest(Vector3 from, Vector3 to, float radius, ColliderType mask, out TerrainContact contact)
    {
        contact = TerrainContact.None;
        Vector2 start = new(from.X, from.Y), end = new(to.X, to.Y), reach = new(radius);
        var edges = new TerrainEdges(this, Vector2.Min(start, end) - reach, Vector2.Max(start, end) + reach, mask);
        float best = float.MaxValue;
        while (edges.next())
        {
            var onPath = segmentClosest(start, end, edges.start, edges.end, out var onEdge);
            float gap = Vector2.Distance(onPath, onEdge), distance = Vector2.DistanceSquared(start, onEdge);
            if (gap >= radius || distance >= best) continue;
            best = distance;
            var normal = gap < Crossing ? edges.normal : (onPath - onEdge) / gap;
            contact = new(MathF.Sqrt(distance), new(onEdge, 0), new(normal, 0), edges.type);
        }
        return contact.type != ColliderType.None;
    }

    /// <summary>The closest points of a path and an edge, which is upright or level.</summary>
    static Vector2 segmentClosest(Vector2 start, Vector2 end, Vector2 edgeStart, Vector2 edgeEnd, out Vector2 onEdge)
    {
        Vector2 way = end - start, edge = edgeEnd - edgeStart;
        float across = way.X * edge.Y - way.Y * edge.X;
        bool isParallel = MathF.Abs(across) <= 1e-6f * way.Length() * edge.Length();
        var toEdge = edgeStart - start;
        var onPath = isParallel ? start : start + way * Math.Clamp((toEdge.X * edge.Y - toEdge.Y * edge.X) / across, 0, 1);

        onEdge = Vector2.Clamp(onPath, edgeStart, edgeEnd);
        bool isBeside = Vector2.Dot(onPath - onEdge, edge) != 0;
        return isBeside && way != default ? start + way * Math.Clamp(Vector2.Dot(onEdge - start, way) / way.LengthSquared(), 0, 1) : onPath;
    }
}
