/*
 * Checks the arithmetic of shop prices and of VIP time. ShopPrices is given plain amounts, and
 * VipTime a fixed Now with an expiry and a period in seconds, so no clock is read and the edges
 * can be tested to the second.
 */
namespace Tessaroon.Rules.Tests;

public sealed class ShopRuleTests
{
    private const long Now = 1_000_000, Day = 86_400;

    /// <summary>
    /// Of 4001, 3001 are missing; half of that is cut down to 1500. A full or overfull store gets
    /// 0, never a negative amount.
    /// </summary>
    [Theory]
    [InlineData(50, 1000, 4001, 1500)]
    [InlineData(100, 1000, 4001, 3001)]
    [InlineData(50, 4000, 4001, 0)]
    [InlineData(100, 5000, 4001, 0)]
    public void A_refill_is_half_or_all_of_what_is_missing(int value, long owned, long most, long amount) =>
        Assert.Equal(amount, ShopPrices.Refill(new ConfShop { value = value }, owned, most));

    /// <summary>
    /// 750 times 0.15 is 112.5 and costs 113. As a float 0.07 lies slightly above its decimal
    /// value, yet 100 points must cost 7 and not 8.
    /// </summary>
    [Theory]
    [InlineData(750, 0.15f, 113)]
    [InlineData(100, 0.07f, 7)]
    [InlineData(1, 0.5f, 1)]
    [InlineData(-5, 0.5f, 0)]
    public void A_level_of_the_pass_costs_its_missing_points_rounded_up(int missing, float rate, int gems) =>
        Assert.Equal(gems, ShopPrices.PassLevel(missing, rate));

    /// <summary>
    /// 90,000 seconds are one day and 3600 more, so two periods are left, the running one included.
    /// An expired time gives -1, a period of zero gives 0.
    /// </summary>
    [Theory]
    [InlineData(90_000, Day, 3600, 2)]
    [InlineData(Day, Day, 0, 1)]
    [InlineData(1, Day, 1, 1)]
    [InlineData(0, Day, 0, -1)]
    [InlineData(-5, Day, 0, -1)]
    [InlineData(90_000, 0, 0, 0)]
    public void Periods_are_counted_back_from_the_expiry(long left, long period, long toNextReward, int periods)
    {
        var vip = new VipTime(Now, Now + left, period);
        Assert.Equal((toNextReward, periods), (vip.SecondsToNextReward, vip.PeriodsLeft));
    }

    /// <summary>
    /// With 90,000 seconds left, this period began 172,800 - 90,000 = 82,800 seconds ago. A reward
    /// taken at that very second belongs to it.
    /// </summary>
    [Theory]
    [InlineData(90_000, Day, 82_801, true)]
    [InlineData(90_000, Day, 82_800, false)]
    [InlineData(0, Day, 5 * Day, false)]
    [InlineData(90_000, 0, 5 * Day, false)]
    public void A_reward_waits_if_the_last_was_taken_before_this_period(long left, long period, long takenAgo, bool waits) =>
        Assert.Equal(waits, new VipTime(Now, Now + left, period).HasReward(Now - takenAgo));

    [Theory]
    [InlineData(101, false, false)]
    [InlineData(100, true, false)]
    [InlineData(0, true, true)]
    [InlineData(-100, false, true)]
    [InlineData(-101, false, false)]
    public void The_warnings_reach_as_far_before_the_expiry_as_behind_it(long left, bool endsSoon, bool hasJustEnded)
    {
        var vip = new VipTime(Now, Now + left, Day);
        Assert.Equal((endsSoon, hasJustEnded), (vip.EndsWithin(100), vip.EndedWithin(100)));
    }

    /// <summary>
    /// One second still held is enough to push 365 more days over the limit.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void No_more_than_a_year_can_be_held(long left, bool fits) =>
        Assert.Equal(fits, new VipTime(Now, Now + left, Day).CanAdd(365, 365));
}
