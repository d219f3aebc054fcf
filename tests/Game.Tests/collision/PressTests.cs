public class PressTests
{
    readonly PlayScene scene = new();

    PressBody put(float x, float weight, int priority = 0, bool isFixed = false, int group = 0)
    {
        var body = CollisionSystem.Instance!.add(10, scene.place(new ColliderRequester(), x, 0).Object, default, weight);
        (body.priority, body.isFixed, body.group) = (priority, isFixed, group);
        return body;
    }

    [Theory]
    [InlineData(1, 3, 0, 0, false, -7.5f, 12.5f)] // the lighter one takes three quarters
    [InlineData(10, 10, 0, 0, false, -5, 15)]
    [InlineData(10, 10, 5, 3, false, 20, 40)] // priority outweighs light bodies
    [InlineData(1, 100, 0, 0, true, 0, 20)]
    [InlineData(-1, 5, 0, 0, false, 0, 10)]
    [InlineData(0, 0, 0, 0, false, 0, 10)]
    public void Bodies_are_pushed_apart_by_weight(float weight, float otherWeight, int priority, int otherPriority, bool isFixed, float x, float otherX)
    {
        PressBody a = put(0, weight, priority, isFixed), b = put(10, otherWeight, otherPriority);
        scene.steps();
        Assert.Equal(x, a.position.X, 1e-3f);
        Assert.Equal(otherX, b.position.X, 1e-3f);
    }

    [Fact]
    public void Nobody_is_pushed_in_a_pause()
    {
        PressBody a = put(0, 1), b = put(10, 1);
        scene.game.requestPause();
        scene.steps(5);
        Assert.Equal((0, 10), (a.position.X, b.position.X));
        scene.game.resume();
        scene.steps(2);
        Assert.Equal((-5, 15), (a.position.X, b.position.X));
    }

    [Fact]
    public void A_group_passes_through_itself_once_one_of_it_says_so()
    {
        PressBody a = put(0, 1, group: 1), b = put(10, 1, group: 1);
        a.isGroupActive = true;
        scene.steps();
        Assert.Equal((0, 10, false), (a.position.X, b.position.X, a.isPushed));
        a.isGroupActive = false;
        scene.steps();
        Assert.True(a.isPushed && b.isPushed);
    }

    [Fact]
    public void A_crowd_in_one_place_spreads_and_who_is_gone_pushes_nobody()
    {
        var crowd = Enumerable.Range(0, 20).Select(_ => put(0, 1)).ToArray();
        scene.steps(200);
        for (int i = 0; i < crowd.Length; i++)
            for (int k = 0; k < i; k++) Assert.True(Vector3.Distance(crowd[i].position, crowd[k].position) > 19);

        var last = put(500, 1);
        var gone = put(505, 1);
        gone.isRemoved = true;
        scene.steps();
        Assert.Equal(500, last.position.X);
    }
}
