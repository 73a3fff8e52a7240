/*
 * Checks easings by sample points and by the absence of jumps, and the curves that Curve.Parse
 * reads from text by their values at, between and outside the keys.
 */
namespace Tessaroon.Engine.Tests;

public class EasingTests
{
    [Theory]
    [InlineData(Ease.Linear, 0.3f, 0.3f)]
    [InlineData(Ease.OutQuadratic, 0.5f, 0.75f)]
    [InlineData(Ease.OutSine, 1 / 3f, 0.5f)]
    [InlineData(Ease.InOutCubic, 0.25f, 0.0625f)]
    [InlineData(Ease.InOutCircular, 0.3f, 0.1f)]
    [InlineData(Ease.OutBack, 0.58f, 1.1f)]
    [InlineData(Ease.InOutBack, 0.24f, -0.1f)]
    [InlineData(Ease.OutElastic, 0.15f, 1.354f)]
    [InlineData(Ease.OutBounce, 6 / 11f, 0.75f)]
    public void An_easing_has_its_known_shape(Ease ease, float time, float expected) => Assert.Equal(expected, ease.At(time), 0.002f);

    [Fact]
    public void No_easing_but_the_jump_has_a_gap()
    {
        // InOutCircular climbs about 0.022 in the step before its middle, so 0.04 lets a steep
        // easing pass and still catches a jump.
        foreach (var ease in Enum.GetValues<Ease>().Where(ease => ease != Ease.Jump))
            Assert.All(Enumerable.Range(0, 2000), i => Assert.Equal(ease.At(i / 2000f), ease.At((i + 1) / 2000f), 0.04f));
    }

    /// <summary>
    /// At 2 the curve is halfway from 4 to 0, where OutQuadratic gives 0.75: 4 - 3 = 1. At 3 the
    /// later of the two keys counts, hence 7.
    /// </summary>
    [Theory]
    [InlineData(-1, 2)]
    [InlineData(0.5f, 3)]
    [InlineData(2, 1)]
    [InlineData(3, 7)]
    [InlineData(9, 7)]
    public void A_curve_eases_towards_each_key_and_holds_outside_them(float time, float expected) =>
        Assert.Equal(expected, Curve.Parse("0: 2, 1: 4, 3: 0 OutQuadratic, 3: 7").At(time), 0.001f);

    [Theory]
    [InlineData("")]
    [InlineData("0 1")]
    [InlineData("1: 0, 0: 1")]
    [InlineData("0: 1 Sideways")]
    [InlineData("0: NaN")]
    public void A_broken_curve_is_refused(string text) => Assert.Throws<FormatException>(() => Curve.Parse(text));
}
