/*
 * Keeps volumes, switches, damage number size, aiming and the touch pad's layout, and reads and
 * writes them as one record. Changes through setValue and setFlag raise events, so that listeners
 * can follow them. readBody fills the fields directly and raises none, so whoever loads settings
 * must apply them separately.
 */
namespace app;

/// <summary>The player's settings, kept apart from the game so that they outlive it.</summary>
public sealed class ConfigData : SaveRecord
{
    public const int PadSlots = 7;

    /// <summary>
    /// Indexed by ConfigVolume; the file holds all of them in this order, so a new entry shifts
    /// whatever follows.
    /// </summary>
    readonly float[] values = new float[(int)ConfigVolume.Max];

    public event Action<ConfigData, ConfigFlag>? onFlagChanged;
    public event Action<ConfigData, ConfigVolume>? onValueChanged;

    /// <summary>Bit n is <see cref="ConfigFlag"/> n.</summary>
    public uint flags { get; set; }

    /// <summary>From -1 to 1.</summary>
    public float damageSize { get; set; }

    public byte autoAimType { get; set; }

    /// <summary>Stored, but the language in force is that of the game data.</summary>
    public byte language { get; set; }

    public Vector2[] padPositions { get; } = new Vector2[PadSlots];
    public float[] padScales { get; } = new float[PadSlots];

    /// <summary>
    /// Leaves the language and the pad's positions and scales as they are.
    /// </summary>
    public void setDefault()
    {
        setValue(ConfigVolume.BGM, 0);
        setValue(ConfigVolume.SE, 0);
        setValue(ConfigVolume.CameraShake, 1);
        for (var flag = ConfigFlag.FPS60; flag < ConfigFlag.Max; flag++)
        {
            bool on = flag is ConfigFlag.FPS60 or ConfigFlag.ShowArrow;
            // Flags that already have their default raise no event, whereas the three values above
            // raise theirs in any case.
            if (isFlag(flag) != on) setFlag(flag, on);
        }
        damageSize = 0;
        autoAimType = 0;
    }

    public float getValue(ConfigVolume volume) => values[(int)volume];

    public void setValue(ConfigVolume volume, float value)
    {
        values[(int)volume] = value;
        onValueChanged?.Invoke(this, volume);
    }

    public bool isFlag(ConfigFlag flag) => (flags >> (int)flag & 1) != 0;
    public void setFlag(ConfigFlag flag) => setFlag(flag, true);
    public void clearFlag(ConfigFlag flag) => setFlag(flag, false);

    /// <summary>
    /// Raises the event even if the flag already had this state. Flag n is the bit 1 &lt;&lt; n, so
    /// flag 3 is 8, and the 32 bits allow numbers 0 to 31.
    /// </summary>
    public void setFlag(ConfigFlag flag, bool on)
    {
        uint bit = 1u << (int)flag;
        flags = on ? flags | bit : flags & ~bit;
        onFlagChanged?.Invoke(this, flag);
    }

    /// <summary>
    /// DodgeButtonB wins if both flags are set.
    /// </summary>
    public int dodgeButtonMode => isFlag(ConfigFlag.DodgeButtonB) ? 2 : isFlag(ConfigFlag.DodgeButton) ? 1 : 0;

    /// <summary>
    /// Other modes are ignored. The two flags change one after the other, each with its event, so a
    /// listener can see a state in between: going from 1 to 2, dodgeButtonMode reads 0 during the
    /// first event.
    /// </summary>
    public void setDodgeButtonMode(int mode)
    {
        if (mode is < 0 or > 2) return;
        setFlag(ConfigFlag.DodgeButton, mode == 1);
        setFlag(ConfigFlag.DodgeButtonB, mode == 2);
    }

    protected override void readBody(BinaryReader reader)
    {
        for (int i = 0; i < values.Length; i++) values[i] = readFloat(reader);
        flags = reader.ReadUInt32();
        for (int i = 0; i < PadSlots; i++)
        {
            // Arguments are evaluated from left to right, so X is read before Y, as writeBody
            // writes them.
            padPositions[i] = new(readFloat(reader), readFloat(reader));
            padScales[i] = readFloat(reader);
        }
        language = reader.ReadByte();
        damageSize = readFloat(reader);
        autoAimType = reader.ReadByte();
    }

    protected override void writeBody(BinaryWriter writer)
    {
        foreach (float value in values) writer.Write(value);
        writer.Write(flags);
        for (int i = 0; i < PadSlots; i++)
        {
            writer.Write(padPositions[i].X);
            writer.Write(padPositions[i].Y);
            writer.Write(padScales[i]);
        }
        writer.Write(language);
        writer.Write(damageSize);
        writer.Write(autoAimType);
    }
}
