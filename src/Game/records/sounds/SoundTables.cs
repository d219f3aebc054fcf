using System.Reflection;

namespace app;

/// <summary>How the common sounds are played: what matters is never drowned, what is heard over and over is never twice the same.</summary>
public static class SoundTables
{
    const SEPriorityKind system = SEPriorityKind.System, high = SEPriorityKind.High, middle = SEPriorityKind.Middle;

    static readonly SEWork[] special =
    [
        .. all(system, SE.purchase, SE.boxOpens, SE.inventory, SE.shopCloses, SE.click, SE.clickBack, SE.eat, SE.buy, SE.sell, SE.hammer),
        .. all(high, SE.hurt, SE.lowLife, SE.heal, SE.gaugeFull, SE.levelUp, SE.lastMoment, SE.ultimate, SE.preciousItem, SE.preciousChest, SE.area,
            SE.threat, SE.chant),
        .. all(middle, SE.item, SE.chest, SE.guardBroken, SE.lurking, SE.ringCharge, SE.warp, SE.fall),

        // Many at once, a frame or two apart, would sum up to one ugly noise.
        new(SE.hit) { SEPriority = middle, RandomPitch = true, Time = 2 },
        new(SE.energyHit) { SEPriority = middle, RandomPitch = true, Time = 2 },
        new(SE.critical) { SEPriority = middle, Time = 3 },
        new(SE.blast) { SEPriority = middle, RandomPitch = true, Time = 4 },
        new(SE.impact) { SEPriority = middle, RandomPitch = true, Time = 4 },
        new(SE.lightning) { SEPriority = middle, RandomPitch = true, Time = 12 },
        new(SE.puff) { SEPriority = middle, RandomPitch = true, Time = 4 },
        new(SE.heavyStep) { RandomPitch = true, Time = 4 },
        new(SE.gem) { SEPriority = middle, Time = 4 },
        new(SE.tap) { RandomPitch = true, Time = 4 },
        new(SE.crackle) { RandomPitch = true, Time = 3 },
        new(SE.guard) { SEPriority = middle, RandomPitch = true },

        .. withRandomPitch(SE.swing, SE.heavySwing, SE.dash, SE.cut, SE.rustle, SE.boxBreaks, SE.arrow,
            SE.stepGround, SE.stepGrass, SE.stepBrick, SE.slimeHop, SE.spit, SE.stoker, SE.spell, SE.magicShot, SE.iceShot, SE.strongArrow, SE.fire, SE.water),
    ];

    /// <summary>Every sound of the game in its place.</summary>
    public static readonly SEDataResource common = build();

    /// <summary>A list of somebody's own, of sounds that are played as they are everywhere.</summary>
    public static SEDataResource listOf(params SoundId[] sounds) => new() { Data = [Array.ConvertAll(sounds, static sound => common.Data[sound.Table][sound.Entry])] };

    static SEDataResource build()
    {
        var known = special.ToDictionary(work => work.Resource);
        var sounds = typeof(SE).GetFields(BindingFlags.Public | BindingFlags.Static)
            .Select(field => (SoundId)field.GetValue(null)!).ToLookup(sound => sound.Table);
        var data = new SEWork?[sounds.Max(table => table.Key) + 1][];
        for (int table = 0; table < data.Length; table++)
        {
            data[table] = new SEWork?[sounds[table].Max(sound => sound.Entry) + 1];
            foreach (var sound in sounds[table]) data[table][sound.Entry] = known.GetValueOrDefault(sound) ?? new SEWork(sound);
        }
        return new SEDataResource { Data = data };
    }

    static IEnumerable<SEWork> all(SEPriorityKind priority, params SoundId[] sounds) => sounds.Select(sound => new SEWork(sound) { SEPriority = priority });
    static IEnumerable<SEWork> withRandomPitch(params SoundId[] sounds) => sounds.Select(sound => new SEWork(sound) { RandomPitch = true });
}
