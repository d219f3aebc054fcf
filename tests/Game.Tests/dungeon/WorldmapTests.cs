/// <summary>
/// Checks the world map against the game's own data: whether a player who starts with nothing
/// cleared can open the shown places without a sudden rise in level, whether they have names and a
/// spot of their own, and how conditions open places and roads. unlock() answers from what is
/// cleared in the static GameData.current. So the tests that unlock places put a new GameData there
/// first, and Dispose leaves a fresh one behind.
/// </summary>
public sealed class WorldmapTests : IDisposable
{
    const int LargestStep = 3;

    public void Dispose() => GameData.current = new();

    /// <summary>Whoever clears what he sees comes to every place, and is never thrown before enemies far above the last ones.</summary>
    [Fact]
    public void The_way_through_the_world_climbs_without_a_jump()
    {
        var places = WorldmapResource.Data.Where(place => !place.IsHidden).ToList();
        GameData.current = new GameData();
        var open = new List<WMData>();
        while (open.Count < places.Count)
        {
            // Half the depth counts on top of the level, rounded down: a cleared place of level 5
            // and depth 5 gives 7, so level 10 may follow and level 11 may not.
            int highest = open.Count == 0 ? 1 : open.Max(place => place.Level + place.Depth / 2);
            // The list is complete before the loop below clears anything; a lazy query would let
            // one place open another within the same round.
            var next = places.Except(open).Where(place => place.unlock().isVisible).ToList();
            Assert.NotEmpty(next);
            foreach (var place in next)
            {
                bool comesDown = place.BossID == (int)EnemyId.Dolu; // to whoever has got there
                Assert.True(comesDown || place.Level <= highest + LargestStep, $"{place.ID} has level {place.Level} after {highest}");
                GameData.current.setCleared(place.ID, true);
            }
            open.AddRange(next);
        }
    }

    [Fact]
    public void Every_place_has_a_name_and_stands_alone_on_the_map()
    {
        TextTable.initialize();
        var places = WorldmapPlaces.shown.ToArray();
        string[] gaps =
        [
            .. places.Where(place => isUnnamed(place.title)).Select(place => $"{place.ID} ({place.Biome}, {place.Uniq}) has no name in StageNames.txt"),
            .. places.Where(place => isUnnamed(place.bossName)).Select(place => $"{(EnemyId)place.BossID} has no name in EnemyNames.txt"),
            .. places.GroupBy(place => place.Spot).Where(spot => spot.Count() > 1)
                .Select(spot => $"{string.Join(" and ", spot.Select(place => place.ID))} stand on one spot"),
        ];
        Assert.True(gaps.Length == 0, string.Join('\n', gaps));

        static bool isUnnamed(string name) => name.Trim('?', '？') == "";
    }

    /// <summary>
    /// Place 1 is cleared, place 0 is not, and -1 means no condition. In the fourth row a road is
    /// known although the place is still shut. In the last row the missing second condition counts
    /// as met, which opens the place without a road.
    /// </summary>
    [Theory]
    [InlineData(-1, -1, -1, false, true, -1, -1)]
    [InlineData(0, -1, -1, false, false, -1, -1)]
    [InlineData(1, -1, -1, false, true, 1, -1)]
    [InlineData(1, 0, -1, false, false, 1, -1)] // both must be cleared
    [InlineData(1, 0, -1, true, true, 1, -1)] // one is enough
    [InlineData(0, 1, -1, true, true, -1, 1)]
    [InlineData(1, 1, 0, true, true, -1, 1)] // the third goes with the first
    [InlineData(0, -1, 0, true, true, -1, -1)]
    public void Conditions_open_places_and_roads(int a, int b, int c, bool either, bool isVisible, int roadA, int roadB)
    {
        GameData.current = new GameData();
        GameData.current.setCleared((PlaceId)1, true);
        var place = new WMData { ID = (PlaceId)9, Condition0 = (PlaceId)a, Condition1 = (PlaceId)b, Condition2 = (PlaceId)c, IsOR = either };

        Assert.Equal((isVisible, (PlaceId)roadA, (PlaceId)roadB), place.unlock());
        GameData.current.setCleared((PlaceId)9, true);
        // A place that is itself cleared stays visible whatever its conditions say; only IsHidden
        // overrules that.
        Assert.True(place.unlock().isVisible);
        Assert.False((place with { IsHidden = true }).unlock().isVisible);
    }
}
