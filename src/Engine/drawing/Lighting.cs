namespace Engine;

/// <summary>
/// The light over the picture: a dim colour everywhere, and a warm one from above that is strongest around the middle. The picture is
/// multiplied by twice their sum and that of all lamps. A scene that sets none has that of the resting place.
/// </summary>
public sealed class Lighting
{
    static readonly Vector3 RestingAmbient = new Vector3(0x58, 0x5C, 0x7C) / 255, RestingSun = new Vector3(0x34, 0x2C, 0x0C) / 255;

    readonly List<Lamp> lamps = [];

    public Vector3 Ambient { get; set; } = RestingAmbient;
    public Vector3 Sun { get; set; } = RestingSun;

    /// <summary>How strongly slanted beams of the sun show: 0 under a roof.</summary>
    public float Beams { get; set; } = 1;

    public void Reset() => (Ambient, Sun, Beams) = (RestingAmbient, RestingSun, 1);

    internal void Add(Lamp lamp) => lamps.Add(lamp);
    internal void Remove(Lamp lamp) => lamps.Remove(lamp);

    /// <summary>Draws the light map. All of it is one soft disc that adds light.</summary>
    public void Draw(Batch batch, in View view, double time)
    {
        var middle = new Place(view.Eye + view.Forward * 400, view.Right, -view.Up);
        Shine(batch, middle.Move(-36, -13), 368, 240, Sun);
        if (Beams > 0)
            foreach (var (x, width, power) in (ReadOnlySpan<(float, float, float)>)[(-180, 60, 0.09f), (-60, 90, 0.08f), (70, 45, 0.07f), (170, 70, 0.05f)])
            {
                float now = Beams * power * (0.8f + 0.3f * (float)Math.Sin(time * 0.6 + x));
                Shine(batch, middle.Move(x, -60).Turn(-24), width / 2, 190, new Vector3(1, 0.95f, 0.72f) * now);
            }
        foreach (var lamp in lamps)
        {
            if (!view.Sees(lamp.Object.Position, lamp.Radius * 1.2f)) continue;
            float power = lamp.PowerAt(time);
            Shine(batch, middle with { Origin = lamp.Object.Position }, lamp.Radius * power, lamp.Radius * power * 0.86f, lamp.Color * (power * lamp.Alpha));
        }
    }

    static void Shine(Batch batch, in Place place, float wide, float high, Vector3 color) =>
        batch.Draw(Shapes.Disc, place.Scale(-wide / Shapes.Disc.Left, -high / Shapes.Disc.Left), Look.Shine(new(color, 1)));
}
