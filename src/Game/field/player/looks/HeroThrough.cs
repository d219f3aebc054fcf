using System.Runtime.InteropServices;

namespace app;

/// <summary>Shows the hero through whoever stands before him: in the colours of dusk, with a line of light round him. The others stay solid.</summary>
public sealed class HeroThrough(Player hero) : Renderer
{
    const float Step = 0.2f, Wide = 160, High = 300; // the largest figure
    const int Opaque = 128, Hidden = 3, Seen = 2; // so many of the points below

    static readonly Vector3 ahead = Vector3.Cross(Vector3.UnitX, BakedFloor.Upright);
    static readonly Vector4 dusk = new(0.16f, 0.17f, 0.4f, 0.32f), line = new(1, 0.93f, 0.72f, 1);

    /// <summary>To the right of his feet and above them: what one must see to know where he is and where he looks.</summary>
    static readonly Vector2[] body = [new(-7, 32), new(7, 32), new(0, 28), new(0, 40), new(0, 13)];
    static readonly Vector2[] around = [new(-1, 0), new(1, 0), new(0, -1), new(0, 1)];

    readonly List<SpriteRenderer> parts = [.. hero.BodySprites];
    float shown;
    bool isHidden;

    protected override void OnCreate() => (Layer, Order) = (SortingLayer.Effect, -1);

    public override void Draw(Batch batch)
    {
        if (hero.isNPC) return;
        isHidden = covered >= (isHidden ? Seen : Hidden);
        shown = Math.Clamp(shown + (isHidden ? Step : -Step), 0, 1);
        if (shown == 0) return;
        sort();
        foreach (var step in around) draw(batch, step, line, shown * 2 - 1); // it would shine through him before he is solid
        draw(batch, default, dusk, Math.Min(shown * 2, 1));
    }

    /// <summary>How many of those points nobody can see.</summary>
    public int covered
    {
        get
        {
            int count = 0;
            foreach (var point in body) if (isCovered(hero.groundPosition, point)) count++;
            return count;
        }
    }

    void draw(Batch batch, Vector2 aside, Vector4 laid, float alpha)
    {
        if (alpha <= 0) return;
        foreach (var part in parts)
        {
            if (!part.IsShown || part.Sprite is not { } sprite || part.Color.W == 0) continue;
            var place = new Place(part.Object.ToWorld);
            place = place with { Origin = place.Origin + Vector3.UnitX * aside.X - BakedFloor.Upright * aside.Y };
            if (part.FlipX) place = place with { Right = -place.Right };
            if (part.FlipY) place = place with { Down = -place.Down };
            batch.Draw(sprite, place, Look.Cover(part.Color with { W = alpha }).With(part.Hue, part.Saturation, part.Brightness, laid, alpha));
        }
    }

    /// <summary>Limbs change their order as he moves.</summary>
    void sort()
    {
        var sorted = CollectionsMarshal.AsSpan(parts);
        for (int i = 1; i < sorted.Length; i++)
            for (int at = i; at > 0 && sorted[at].Order < sorted[at - 1].Order; at--) (sorted[at], sorted[at - 1]) = (sorted[at - 1], sorted[at]);
    }

    static bool isCovered(Vector3 feet, Vector2 point)
    {
        if (EnemyManager.Instance is not { } manager) return false;
        var place = feet + new Vector3(point.X, 0, 0) - BakedFloor.Upright * point.Y;
        foreach (var enemy in manager.enemyWorks)
        {
            if (!enemy.Exists()) continue;
            if (isBefore(enemy, feet, place)) return true;
            foreach (var part in enemy.looseParts) if (part.Exists() && isBefore(part, feet, place)) return true;
        }
        foreach (var person in manager.people) if (isBefore(person, feet, place)) return true;
        foreach (var decoy in manager.decoys) if (isBefore(decoy, feet, place)) return true;
        return GameManager.Instance?.players[1] is { isDead: false } companion && companion.Exists() && isBefore(companion, feet, place);
    }

    /// <summary>Whether somebody stands before the hero, or hangs above him, and right before a place of him.</summary>
    static bool isBefore(Character somebody, Vector3 feet, Vector3 place)
    {
        var way = feet - somebody.position;
        if (MathF.Abs(way.X) > Wide || MathF.Abs(way.Y) > High) return false;
        var group = groupOf(somebody);
        if (Vector3.Dot((group?.Foot ?? somebody.position) - feet, ahead) <= 0 && group is not { Order: > 0 }) return false;
        foreach (var part in somebody.LinkedSprites) if (part.IsShown && covers(part, place)) return true;
        return false;
    }

    /// <summary>By which his pictures are sorted: it may lie nearer to the eye than he does, or farther away.</summary>
    static SortingGroup? groupOf(Character somebody)
    {
        if (somebody.LinkedSprites.Count == 0) return null;
        for (var at = somebody.LinkedSprites[0].Object; at != null; at = at.Parent) if (at.Get<SortingGroup>() is { } group) return group;
        return null;
    }

    /// <summary>Whether a picture has a solid pixel right before a place of the world.</summary>
    static bool covers(SpriteRenderer part, Vector3 place)
    {
        if (part.Sprite is not { } sprite || part.Color.W < 0.5f) return false;
        var at = new Place(part.Object.ToWorld);
        Vector2 way = onScreen(before(place, at.Origin) - at.Origin), right = onScreen(at.Right) * (part.FlipX ? -1 : 1), down = onScreen(at.Down) * (part.FlipY ? -1 : 1);
        float area = right.X * down.Y - right.Y * down.X;
        if (area == 0) return false;
        int x = (int)MathF.Floor((way.X * down.Y - way.Y * down.X) / area - sprite.Left), y = (int)MathF.Floor((right.X * way.Y - right.Y * way.X) / area - sprite.Top);
        return x >= 0 && y >= 0 && x < sprite.Width && y < sprite.Height
            && sprite.Page.Pixels[(((int)sprite.V + y) * sprite.Page.Width + (int)sprite.U + x) * 4 + 3] >= Opaque;
    }

    /// <summary>Where the line from the eye to a place passes something that stands nearer: a tall boss looks larger than he is.</summary>
    static Vector3 before(Vector3 place, Vector3 nearer)
    {
        if (Camera.Main is not { } camera) return place;
        var eye = camera.Object.Position;
        return eye + (place - eye) * (Vector3.Dot(nearer - eye, ahead) / Vector3.Dot(place - eye, ahead));
    }

    static Vector2 onScreen(Vector3 way) => new(way.X, Vector3.Dot(way, BakedFloor.Upright));
}
