/*
 * Pins down, letter by letter, how counts, durations and versions are written, and how intervals,
 * weeks and versions are reckoned. The helpers are called with plain values, so no shell is booted
 * and no test depends on another. The inputs lie mostly at edges where a form changes, and
 * trailing spaces are part of the expected text.
 */
namespace Tessaroon.Client.Tests;

public sealed class NumberAndTimeTextTests
{
    /// <summary>
    /// The box form shortens sooner than the label: 10,999 is 10K in a box but whole on a label,
    /// which is still whole at 99,999. The remainder is dropped, so 19,999,999 is 19M, and a
    /// negative count is written out in full.
    /// </summary>
    [Theory]
    [InlineData(0, "0", "0")]
    [InlineData(-250_000, "-250000", "-250000")]
    [InlineData(9999, "9999", "9999")]
    [InlineData(10_999, "10999", "10K")]
    [InlineData(99_999, "99999", "99K")]
    [InlineData(100_999, "100K", "100K")]
    [InlineData(9_999_999, "9999K", "9999K")]
    [InlineData(19_999_999, "19M", "19M")]
    [InlineData(5_000_000_000, "5000M", "5000M")]
    public void Large_counts_are_cut_and_never_rounded_up(long count, string label, string inBox) =>
        Assert.Equal((label, inBox), (NumHelper.ToNumberString(count), NumHelper.ToBoxNumberString(count)));

    /// <summary>
    /// Each numeral is a single Unicode character, and numbers outside the range give an empty
    /// text.
    /// </summary>
    [Fact]
    public void Roman_numerals_go_from_one_to_ten() =>
        Assert.Equal(["", "Ⅰ", "Ⅳ", "Ⅹ", ""], new[] { 0, 1, 4, 10, 11 }.Select(NumHelper.ToRome));

    /// <summary>
    /// 7325 seconds are 2 hours, 2 minutes and 5 seconds. The units form drops the seconds, the
    /// minutes form runs on to 122:05, and the clock gains a field for days only from 86,400. The
    /// rough form never goes below one hour, even at 0.
    /// </summary>
    [Theory]
    [InlineData(0, "0s", "00:00", "00:00:00", "0m 0s", "1h ")]
    [InlineData(59, "59s", "00:59", "00:00:59", "0m 59s", "1h ")]
    [InlineData(60, "1m 0s", "01:00", "00:01:00", "1m 0s", "1h ")]
    [InlineData(3599, "59m 59s", "59:59", "00:59:59", "59m 59s", "1h ")]
    [InlineData(3600, "1h 00m ", "60:00", "01:00:00", "1h 0m", "1h ")]
    [InlineData(7325, "2h 02m ", "122:05", "02:02:05", "2h 2m", "2h ")]
    [InlineData(86_399, "23h 59m ", "1439:59", "23:59:59", "23h 59m", "23h ")]
    [InlineData(86_400, "1d 0h ", "1440:00", "01:00:00:00", "1d 0h", "1d ")]
    [InlineData(90_061, "1d 1h ", "1501:01", "01:01:01:01", "1d 1h", "1d ")]
    public void Countdowns_read_to_the_letter(int seconds, string units, string minutes, string clock, string pair, string rough)
    {
        Func<int, string>[] forms =
            [TimeHelper.ToTimeText4, TimeHelper.ToTimeText5, TimeHelper.ToTimeText6, TimeHelper.ToTimeText7, TimeHelper.ToTimeText10];
        Assert.Equal([units, minutes, clock, pair, rough], forms.Select(form => form(seconds)));
    }

    /// <summary>
    /// Less than a minute past zero gives an empty text, and two whole minutes past give 0s.
    /// </summary>
    [Theory]
    [InlineData(-5, "")]
    [InlineData(-120, "0s")]
    public void A_countdown_past_zero_shows_no_minus(int seconds, string text) => Assert.Equal(text, TimeHelper.ToTimeText4(seconds));

    /// <summary>
    /// A zero part is left out, so 60 is one minute without seconds, but 0 itself keeps its
    /// seconds. The head form speaks of less than a minute below 60 and changes to hours at 3600.
    /// </summary>
    [Theory]
    [InlineData(0, "0秒", "00", "小于1分钟")]
    [InlineData(60, "1分", "01:00", "1分钟")]
    [InlineData(125, "2分5秒", "02:05", "2分钟")]
    [InlineData(3600, "60分", "60:00", "1h 00m ")]
    public void Short_durations_leave_out_what_is_zero(int seconds, string words, string digits, string head) => Assert.Equal(
        (words, digits, head), (TimeHelper.ToTimeText(seconds), TimeHelper.ToTimeText2(seconds), TimeHelper.TimeFormatHead(seconds)));

    /// <summary>
    /// The first form takes milliseconds, the second seconds as a float, hence the division. The
    /// second has no hours: 3,725,400 ms is 62 minutes and 5.4 seconds.
    /// </summary>
    [Theory]
    [InlineData(500, "00:00.5", "00.5")]
    [InlineData(75_500, "01:15.5", "01:15.5")]
    [InlineData(3_725_400, "01:02:05.4", "62:05.4")]
    [InlineData(86_700_000, "01:05:00.0", "1445:00.0")]
    public void Stopwatches_show_tenths(long milliseconds, string full, string minutes) =>
        Assert.Equal((full, minutes), (TimeHelper.ToTimeText8(milliseconds), TimeHelper.ToTimeText3(milliseconds / 1000f)));

    /// <summary>
    /// 90,061 seconds are one day, one hour, one minute and one second. With true the day counts as
    /// 24 hours and gives 25; with false it is dropped and 1 remains.
    /// </summary>
    [Theory]
    [InlineData(90_061, "01:01:01:", "25:01:01", "1:01:01")]
    [InlineData(3725, "01:02:05", "1:02:05", "1:02:05")]
    public void Patterns_are_cut_to_the_duration(int seconds, string withDays, string daysAsHours, string withoutDays) => Assert.Equal(
        (withDays, daysAsHours, withoutDays),
        (GameUtility.TimeFormatDD_HH_MM_SS(seconds, "dd:hh:mm:ss"), GameUtility.TimeFormat_HH_MM_SS(seconds, "hh:mm:ss", true),
            GameUtility.TimeFormat_HH_MM_SS(seconds, "hh:mm:ss", false)));

    /// <summary>
    /// Intervals that only touch, 10 to 11 and 11 to 12, share nothing, and one that encloses the
    /// other shares the whole of the inner one.
    /// </summary>
    [Theory]
    [InlineData(10, 12, 11, 13, 1)]
    [InlineData(10, 11, 11, 12, 0)]
    [InlineData(8, 20, 11, 13, 2)]
    public void Intervals_overlap_by_what_they_share(int start0, int end0, int start1, int end1, int hours)
    {
        Assert.Equal(hours, TimeHelper.GetOverlayTime(At(start0), At(end0), At(start1), At(end1)).TotalHours);

        static DateTime At(int hour) => new(2026, 6, 1, hour, 0, 0);
    }

    /// <summary>
    /// 1 June 2026 is a Monday and the 7th a Sunday, which .NET numbers 0; it must still fall to
    /// the week begun six days before. The result is midnight, without the time of day.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    public void A_week_begins_on_monday(int day) =>
        Assert.Equal(new DateTime(2026, 6, 1), TimeHelper.GetMonday(new(2026, 6, day, 15, 0, 0)));

    /// <summary>
    /// Parts compare as numbers, so 10 beats 9, and missing parts count as zero. A large third part
    /// cannot outweigh the second: 1.2.3456 is below 1.3.
    /// </summary>
    [Theory]
    [InlineData("2.0", "1.2.3", 1)]
    [InlineData("1.0.10", "1.0.9", 1)]
    [InlineData("1.0.9.2", "1.0.9.1", 1)]
    [InlineData("1.2", "1.2.0", 0)]
    [InlineData("1.2.3456", "1.3", -1)]
    public void Versions_compare_part_by_part(string one, string other, int order) =>
        Assert.Equal(order, CommonUtil.CompareVersions(one, other));

    /// <summary>
    /// The weights depend on how many parts there are. With three, 1.2.3456 is 10,000,000 + 20,000
    /// + 3456; with four, the first part weighs 1,000,000,000 and the third 1000.
    /// </summary>
    [Theory]
    [InlineData("1.0.9.1", 1_000_009_001)]
    [InlineData("1.2.3456", 10_023_456)]
    public void A_version_is_also_one_number(string version, long number) => Assert.Equal(number, CommonUtil.GetClientVersion(version));
}
