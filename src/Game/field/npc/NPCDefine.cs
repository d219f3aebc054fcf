namespace app;

/// <summary>Everybody who isn't a hero: who he is, what he looks like and what he says.</summary>
public sealed class NPCDefine(params NPCDefine.NPC[] people)
{
    public NPC[] npcList { get; } = people;

    public NPC? findNPC(int id) => Array.Find(npcList, npc => (int)npc.id == id);

    /// <summary>A look on the hero's body. Numbers count the pictures that heroes choose from, and those that follow them for the people alone.</summary>
    public sealed record NPC
    {
        public NPCId id { get; init; }

        /// <summary>A row of the table "NPC"; nobody's name if negative.</summary>
        public int nameID { get; init; } = -1;

        /// <summary>In the order of the story: the last one that qualifies is said.</summary>
        public Message[] message { get; init; } = [];

        public int skin { get; init; }
        public int hair { get; init; }
        public int eye { get; init; }

        public WeightClass armorSubType { get; init; } = WeightClass.Normal;
        public int armorID { get; init; }
        public WeightClass legSubType { get; init; } = WeightClass.Normal;
        public int legID { get; init; }

        /// <summary>Bareheaded if negative, unless there is a hat of his own.</summary>
        public WeightClass helmSubType { get; init; } = WeightClass.Normal;
        public int helmID { get; init; } = -1;
        public SpriteId? customHelm { get; init; }

        /// <summary>Shares of the colour circle, factors, and what is added to the brightness.</summary>
        public float hairColor { get; init; }
        public float hairSaturation { get; init; } = 1;
        public float hairBrightness { get; init; }
        public float eyeColor { get; init; }
        public float eyeSaturation { get; init; } = 1;

        /// <summary>What he carries, and on which part of him it hangs.</summary>
        public SpriteId? SubData { get; init; }
        public BodySpriteSlot SubDataParent { get; init; } = BodySpriteSlot.Body;
        public Vector3 SubDataOffset { get; init; }
        public int SubDataPriority { get; init; }
    }

    /// <summary>A line, the line that must have been read before it, the point that the story must have reached, and the place where it is said.</summary>
    public sealed record Message(ScenarioMessageId messageID, ScenarioMessageId messageCondition0 = ScenarioMessageId.None,
        ProgressFlag scenarioCondition = ProgressFlag.Default, int npcID = 0);
}
