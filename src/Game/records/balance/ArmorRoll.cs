namespace app;

/// <summary>The stats of one armour piece as rolled, before the item rounds them.</summary>
readonly record struct ArmorRoll(float power, int vitality, float muscle, float intelligence);
