/*
 * Makes, ages and draws the particles. The first count entries of the array are the living ones,
 * in no fixed order. A pass calls Move before Make, so new particles are not moved in the pass
 * that makes them. Those that stay behind are turned into world values once, in Make; for the
 * others Draw applies the object's matrix anew each time.
 */
namespace Engine;

public sealed partial class ParticleSystem
{
    /// <summary>Places and speeds are the world's if particles stay behind, else those of the object.</summary>
    struct Particle
    {
        public Vector3 Place, Velocity;
        public Vector4 Color;
        public float Age, Life, Size, Turn, Spin;
        public int Picture;
        public bool IsMirrored;
    }

    static readonly Sprite[] Plain = [Shapes.Dot];

    Sprite[] sprites = Plain;

    /// <summary>Takes along what would stay behind, as weather goes with an eye that leaps elsewhere.</summary>
    public void Shift(Vector3 way)
    {
        if (!Settings.StaysBehind) return;
        for (int i = 0; i < count; i++) particles[i].Place += way;
    }

    void FindSprites()
    {
        // With no sprites named the shared Plain array stays, and Draw knows the dot by that
        // reference.
        if (Settings.Sprites.Length > 0) sprites = [.. Settings.Sprites.Select(Assets.Get)];
    }

    void Make(int number)
    {
        var toWorld = Object.ToWorld;
        // A negative determinant of the x and y part means mirrored: a scale of -1 along x gives
        // -1 * 1 < 0. It is stored because Draw lays these particles out without the object's
        // matrix.
        bool isMirrored = Settings.StaysBehind && toWorld.M11 * toWorld.M22 < toWorld.M12 * toWorld.M21;
        // What finds no room is dropped, not made later.
        for (; number > 0 && count < particles.Length; number--)
        {
            float angle = Pick(0, MathF.Tau);
            var (sin, cos) = MathF.SinCos(angle);
            var away = new Vector3(cos, sin, 0);
            // The root spreads them evenly over the disc: a draw of 0.25 gives half the radius,
            // which encloses a quarter of the area.
            var place = away * (Settings.Radius * MathF.Sqrt(Pick(0, 1))) + Pick(Settings.Reach);
            var velocity = Settings.Velocity + Pick(Settings.Scatter) + away * Pick(Settings.Outward);
            particles[count++] = new Particle
            {
                Place = Settings.StaysBehind ? Vector3.Transform(place, toWorld) : place,
                Velocity = Settings.StaysBehind ? Vector3.TransformNormal(velocity, toWorld) : velocity,
                Color = StartColor,
                Life = Pick(Settings.Life),
                Size = Pick(Settings.Size) * (Settings.StaysBehind ? StartSize : 1),
                Turn = StartRotation * 180 / MathF.PI + Pick(Settings.Turn),
                Spin = Pick(Settings.Spin),
                Picture = (int)Pick(0, sprites.Length),
                IsMirrored = isMirrored,
            };
        }
    }

    void Move(float frames)
    {
        // The field counts in seconds squared, speeds in frames, hence 60 * 60 = 3600.
        var push = Field.Exists() ? new Vector3(Field.DirectionX, Field.DirectionY, 0) * (frames / 3600) : default;
        push.Z += Settings.Gravity * frames;
        float kept = Settings.Drag > 0 ? MathF.Pow(1 - Settings.Drag, frames) : 1;
        for (int i = 0; i < count; i++)
        {
            ref var p = ref particles[i];
            p.Age += frames;
            if (p.Age >= p.Life)
            {
                // The last living one fills the gap, and stepping i back lets it be moved in this
                // pass too.
                particles[i--] = particles[--count];
                continue;
            }
            p.Velocity = (p.Velocity + push) * kept;
            p.Place += p.Velocity * frames;
            p.Turn += p.Spin * frames;
            // Positive z lies below the floor. One already rising is left alone, or it would be
            // flipped down again.
            if (Settings.Bounce is not { } bounce || p.Place.Z <= 0 || p.Velocity.Z <= 0) continue;
            p.Place.Z = 0;
            p.Velocity *= new Vector3(0.6f, 0.6f, -bounce);
        }
    }

    public override void Draw(Batch batch)
    {
        if (count == 0) return;
        var toWorld = Object.ToWorld;
        var plane = new Place(toWorld);
        if (Settings.Lies) plane = new(default, Vector3.UnitX, -Vector3.UnitY);
        else if (Settings.StaysBehind) plane = new(default, batch.View.Right, -batch.View.Up);
        float unit = sprites == Plain ? 1 / (Shapes.Dot.Width - 2) : 1;
        for (int i = 0; i < count; i++)
        {
            ref var p = ref particles[i];
            float share = p.Age / p.Life, size = p.Size * Sample(Settings.Sizes, share) * unit;
            var color = Sample(Settings.Colors, share) * p.Color * Color;
            var place = plane with { Origin = Settings.StaysBehind ? p.Place : Vector3.Transform(p.Place, toWorld) };
            if (p.Turn != 0) place = place.Turn(-p.Turn);
            // With 4 sprites a share of 0.6 shows number 2; the limit keeps a share of 1 inside
            // the array.
            var picture = sprites[Settings.Animates ? Math.Min((int)(share * sprites.Length), sprites.Length - 1) : p.Picture];
            batch.Draw(picture, place.Scale(p.IsMirrored ? -size : size, size), Settings.Shines ? Look.Shine(color) : Look.Cover(color));
        }
    }

    /// <summary>
    /// Needs two entries or more, so both Sample methods answer for a single one themselves. With 3
    /// entries a share of 0.75 gives 1.5: step 1, halfway to entry 2.
    /// </summary>
    static (int Step, float Way) Step(int length, float share)
    {
        float at = share * (length - 1);
        int step = Math.Min((int)at, length - 2);
        return (step, at - step);
    }

    static float Sample(float[] course, float share)
    {
        if (course.Length == 1) return course[0];
        var (step, way) = Step(course.Length, share);
        return float.Lerp(course[step], course[step + 1], way);
    }

    static Vector4 Sample(Vector4[] course, float share)
    {
        if (course.Length == 1) return course[0];
        var (step, way) = Step(course.Length, share);
        return Vector4.Lerp(course[step], course[step + 1], way);
    }

    /// <summary>A source of its own: what the eye alone sees must not touch the game's chances.</summary>
    float Pick(float low, float high)
    {
        // Zero would stay zero for ever here, so OnCreate sets the seed's lowest bit.
        chance ^= chance << 13;
        chance ^= chance >> 17;
        chance ^= chance << 5;
        // 24 bits over 2^24 stay below 1, so a draw from 0 to an array's length, cut to int, is a
        // valid index.
        return low + (high - low) * ((chance >> 8) / 16777216f);
    }

    float Pick(Spread spread) => Pick(spread.Low, spread.High);

    Vector3 Pick(Vector3 reach) => reach == default ? default : new(Pick(-reach.X, reach.X), Pick(-reach.Y, reach.Y), Pick(-reach.Z, reach.Z));
}
