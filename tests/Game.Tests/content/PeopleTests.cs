public class PeopleTests
{
    [Fact]
    public void Everybody_has_a_look_a_habit_and_something_to_say()
    {
        var sheet = Assets.Get(HeroSprites.sheet);
        foreach (var id in Enum.GetValues<NPCId>().Where(id => id != NPCId.Undefined))
        {
            var who = People.all.findNPC((int)id);
            Assert.True(who != null, $"{id} has no look");
            Assert.True(sheet.Clips.Find("Wait" + id) != null, $"{id} has no habit");
            Assert.True(who.SubData is not { } thing || sheet.Has(thing.Name), $"{id} carries nothing that exists");
            Assert.True(who.message is [{ messageCondition0: ScenarioMessageId.None, scenarioCondition: ProgressFlag.Default }, ..],
                $"{id} may have nothing to say");
        }
    }
}
