namespace app;

/// <summary>The rows of the table "NPC", the names above what people say.</summary>
public enum NPCName
{
    Riz, Goriath, Lita, Iona, Labos, Relic, Lamp,
    Ittetu = 10, Maren, Corvin, Hanne, Noll, Kobb, Marga,
    Tilda = 20, Mirko, Bruno, Hedda, Perrin, Sanna, Ylva, Ruben, Ansel,
}
