public class MathTests
{
    [Fact]
    public void Every_curve_starts_at_its_start_and_ends_at_its_end()
    {
        foreach (var curve in Enum.GetValues<EaseCurve>())
            foreach (var mode in Enum.GetValues<EaseMode>())
            {
                Assert.Equal(5, Easing.ease(curve, mode, 0, 5, 2, 4), 1e-5f);
                Assert.Equal(7, Easing.ease(curve, mode, 4, 5, 2, 4), 1e-5f);
            }
    }

    [Theory]
    [InlineData(EaseCurve.Sine, EaseMode.EaseInOut, 0.25f, 0.14644662f)]
    [InlineData(EaseCurve.Quad, EaseMode.EaseIn, 1.5f, 2.25f)]
    [InlineData(EaseCurve.Quad, EaseMode.EaseOut, 0.25f, 0.4375f)]
    [InlineData(EaseCurve.Quad, EaseMode.EaseInOut, 0.75f, 0.875f)]
    [InlineData(EaseCurve.Cubic, EaseMode.EaseInOut, 0.75f, 0.9375f)]
    [InlineData(EaseCurve.Quint, EaseMode.EaseOut, 0.5f, 0.96875f)]
    [InlineData(EaseCurve.Expo, EaseMode.EaseOut, 0.1f, 0.5f)]
    [InlineData(EaseCurve.Expo, EaseMode.EaseInOut, 0.45f, 0.25f)]
    [InlineData(EaseCurve.Circ, EaseMode.EaseIn, 0.6f, 0.2f)]
    [InlineData(EaseCurve.Back, EaseMode.EaseIn, 0.5f, -0.0876975f)]
    [InlineData(EaseCurve.Back, EaseMode.EaseInOut, 0.25f, -0.0996819f)]
    [InlineData(EaseCurve.Elastic, EaseMode.EaseOut, 0.075f, 1)]
    [InlineData(EaseCurve.Elastic, EaseMode.EaseIn, 0.925f, 0)]
    [InlineData(EaseCurve.Bounce, EaseMode.EaseIn, 0.5f, 0.234375f)]
    [InlineData((EaseCurve)9, (EaseMode)3, 0.5f, 0.29289322f)]
    public void Curves_go_their_way(EaseCurve curve, EaseMode mode, float at, float expected) =>
        Assert.Equal(expected, Easing.ease(curve, mode, at, 0, 1, 1), 1e-5f);

    [Theory]
    [InlineData(3, -3, 0.1f, 3.1f)]
    [InlineData(0, 1, 2, 1)]
    [InlineData(0, 7, 2, 7)]
    [InlineData(-3, 3, 0.2f, 3.0831853f)]
    [InlineData(1, -1, 0.5f, 0.5f)]
    public void A_turn_takes_the_shorter_way(float from, float to, float step, float expected) =>
        Assert.Equal(expected, MathUtil.rotateToward(from, to, step), 1e-5f);

    [Theory]
    [InlineData(-MathF.PI, -MathF.PI)]
    [InlineData(MathF.PI, MathF.PI)]
    [InlineData(7, 7 - MathF.Tau)]
    [InlineData(float.PositiveInfinity, 0)]
    public void Angles_stay_within_a_turn(float angle, float expected) => Assert.Equal(expected, MathUtil.wrapAngle(angle));

    [Fact]
    public void Huge_angles_are_wrapped_at_once() => Assert.InRange(MathUtil.wrapAngle(1e30f), -MathF.PI, MathF.PI);

    [Fact]
    public void A_capsule_meets_the_first_circle_of_another()
    {
        var blow = new Capsule2D(new(0, 0), new(10, 0), 2, false);
        Assert.True(blow.intersects(new(new(5, 5), new(90, 90), 3, false)), "touching counts");
        Assert.False(blow.intersects(new(new(5, 50), new(5, 0), 3, false)), "only the first end counts");
        Assert.True(new Capsule2D(new(4, 4), new(4, 4), 1, false).intersectsCircle(new(4, 7, 99), 2));
        blow.rotate(MathF.PI / 2);
        blow.flipX();
        Assert.True(blow.intersectsCircle(new(0, 12, 0), 0.01f));
    }

    [Theory]
    [InlineData(new[] { 0.2f, 0.3f, 0.5f }, new[] { 0.2, 0.3, 0.5 })]
    [InlineData(new[] { 0.1f, 0.3f, 0.3f }, new[] { 0.4, 0.3, 0.3 })]
    public void Weights_decide_and_a_missing_rest_falls_to_the_first(float[] weights, double[] shares)
    {
        var source = new SeededRandom(7);
        var counts = new int[weights.Length];
        for (int i = 0; i < 10000; i++) counts[RandomUtil.pickWeighted(source, weights)]++;
        for (int i = 0; i < counts.Length; i++) Assert.Equal(shares[i], counts[i] / 10000.0, 0.02);
    }

    enum Small : byte { Last = 200 }

    [Fact]
    public void The_number_of_a_small_kind_is_its_own() => Assert.Equal(200, ConvertUtil.toInt(Small.Last));
}
