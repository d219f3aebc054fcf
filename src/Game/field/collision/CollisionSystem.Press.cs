/*
 * Each pass drops dead bodies, lays the rest out as circles, and searches that row for the
 * neighbours of each body in turn. A body and its circle share one index, so the list must not
 * change during a pass. A push moves both transforms at once, and both circles are moved after it
 * so that later searches see the new places.
 */
namespace app.manager;

/// <summary>Pushes overlapping bodies apart, one pair after another, each from where the last push has left it.</summary>
public sealed partial class CollisionSystem
{
    const float PriorityWeight = 50;

    static readonly Vector2 nowhere = new(float.NaN);

    readonly List<PressBody> bodies = [];
    readonly CircleRow circles = new();

    public PressBody add(float radius, SceneObject transform, Vector3 offset, float weight)
    {
        var body = new PressBody(radius, transform, offset, weight);
        bodies.Add(body);
        return body;
    }

    void pressBodies()
    {
        bodies.RemoveAll(static body => body.isRemoved || !body.transform.Exists());
        circles.clear();
        // One that takes no part still needs its slot to keep the indices equal; comparisons with
        // NaN are false, so it is never found.
        foreach (var body in bodies) circles.add(takesPart(body) ? placeOf(body) : nowhere, body.radius);
        for (int i = 0; i < bodies.Count; i++)
        {
            if (!takesPart(bodies[i])) continue;
            var place = placeOf(bodies[i]);
            for (int other = circles.next(0, place, bodies[i].radius); other >= 0; other = circles.next(other + 1, place, bodies[i].radius))
                if (other != i && press(bodies[i], bodies[other]))
                {
                    // The search goes on from the new place, but only among later indices.
                    circles.move(i, place = placeOf(bodies[i]));
                    circles.move(other, placeOf(bodies[other]));
                }
        }
    }

    static bool takesPart(PressBody body) => body.weight >= 0 && body.transform.IsActiveInScene;

    static Vector2 placeOf(PressBody body) => new(body.position.X, body.position.Y);

    static bool press(PressBody a, PressBody b)
    {
        if ((a.isGroupActive || b.isGroupActive) && a.group == b.group) return false;
        // Two weights of zero would make the share a division by zero.
        if (a.weight + b.weight == 0 || a.isFixed && b.isFixed) return false;
        var between = placeOf(a) - placeOf(b);
        float distance = between.Length(), overlap = a.radius + b.radius - distance;
        // Bodies at the very same place have no direction between them, so a diagonal is taken.
        var way = between == default ? Vector2.One : distance > 0.00001f ? between / distance : default;
        // With weights 30 and 10 the share is 0.75: of an overlap of 8, the first gives way by 2
        // and the second by 6.
        float share = resistanceOf(a, b);
        a.transform.Position += new Vector3(way * (overlap * (1 - share)), 0);
        b.transform.Position -= new Vector3(way * (overlap * share), 0);
        a.isPushed = b.isPushed = true;
        return true;
    }

    /// <summary>How much of the push the first one resists.</summary>
    static float resistanceOf(PressBody a, PressBody b)
    {
        if (a.isFixed) return 1;
        if (b.isFixed) return 0;
        // Priority counts only between equal weights: at 50 each, the first resists with 100 / 100
        // = 1 and stays, where otherwise both would move by half.
        bool comesFirst = a.weight == b.weight && b.priority >= 1 && a.priority > b.priority;
        return (comesFirst ? a.weight + PriorityWeight : a.weight) / (a.weight + b.weight);
    }
}
