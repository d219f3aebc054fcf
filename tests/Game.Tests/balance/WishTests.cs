extern alias balance;

using balance::Balance;

/// <summary>Players of three kinds go through the whole story and buy what helps them.</summary>
public class WishTests
{
    const int Players = 12;
    const double Patience = 3;

    [Fact]
    public void After_each_place_something_is_in_sight_that_one_can_soon_afford()
    {
        var floors = new FloorBook(2);
        foreach (var habits in Habits.All)
        {
            List<Journey> journeys = [.. Enumerable.Range(1, Players).Select(seed => new Journey(habits, floors, PlaceId.Judarl, seed))];
            Assert.InRange(Wishes.LongestWait(journeys), 0, Patience);
        }
    }
}
