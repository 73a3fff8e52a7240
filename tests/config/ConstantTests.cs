using System.Globalization;

namespace Tessaroon.Config.Tests;

public class ConstantTests : TableTest
{
    [Theory]
    [InlineData("AD_MOPUB_TIMEOUT", " +30 ", true)]
    [InlineData("AD_MOPUB_TIMEOUT", "3.0", false)]
    [InlineData("AD_MOPUB_TIMEOUT", "99999999999", false)]
    [InlineData("DISPATCH_REFRESH_COST", "5.0", true)]
    [InlineData("DISPATCH_REFRESH_COST", "5.5", false)]
    [InlineData("DROP_ITEM_TIME_5_STAR", "-1", false)]
    [InlineData("NFT_HERO_MF_VALUE_MAX", "NaN", false)]
    [InlineData("VIP_GET_REWARD_TIME", "0", false)]
    [InlineData("Single_Download_retrytime", "0", true)]
    [InlineData("PLAYER_NAME_CHARACTER_NUMBER", "2", false)]
    [InlineData("PLAYER_NAME_CHARACTER_NUMBER", "9,2", false)]
    [InlineData("CHAPTER_SERUM_DROP_LIST", "3,0,", false)]
    [InlineData("TITAN_SERUM_DROP_LIST", "0,1;2", true)]
    [InlineData("RENAME_TURN_TO_WEB_HTTP", "", true)]
    [InlineData("RENAME_TURN_TO_WEB_HTTP", "/bin/sh", false)]
    [InlineData("ZOMBIE_TEST_QUEST_URL", "https://example.org/?uid={0}", true)]
    public void Each_constant_takes_only_its_own_form(string key, string text, bool accepted) =>
        Assert.Equal(accepted, GameConstants.All.Single(constant => constant.Key == key).Accepts(text));

    [Theory]
    [InlineData(null, 3600, 1)]
    [InlineData("abc", 3600, 1)]
    [InlineData("0", 3600, 1)]
    [InlineData("60", 60, 0)]
    public void An_absent_or_malformed_constant_keeps_its_default_and_is_logged_once(string? text, int seconds, int lines)
    {
        var interval = GameConstants.WATCHTOWER_COLLECT_RES_TIME;
        ConfConstants.Table.Fill([new ConfConstants(interval.Key, "5")]);
        Assert.Equal(5, interval.Value);

        ConfConstants.Table.Fill(text is null ? [] : [new ConfConstants(interval.Key, text)]);

        Assert.Equal((seconds, seconds), (interval.Value, interval.Value));
        Assert.Equal(lines, Log.Count(line => line.Contains(interval.Key)));
    }

    [Fact]
    public void The_decimal_comma_of_the_desktop_changes_no_number()
    {
        var before = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = { NumberDecimalSeparator = ",", NumberGroupSeparator = "." } };
        var value = GameConstants.CITY_BIRDS_FLYING_SPEED.From(new ConfConstants("", "1,200.5"));
        var text = ConfigUtil.Format(new ConfTroops { cardScale = 1.5f }, "{$cardScale} {$cardScale:f2}");
        CultureInfo.CurrentCulture = before;

        Assert.Equal((1200.5f, "1.5 1.50"), (value, text));
    }

    [Theory]
    [InlineData(" 42 ", 42, new[] { 42 }, 1, 0)]
    [InlineData("4.2", 0, new int[0], 1, 2)]
    [InlineData("5,10,20", 0, new[] { 5, 10, 20 }, 3, 1)]
    [InlineData("5,,20", 0, new int[0], 3, 2)]
    [InlineData(null, 0, new int[0], 0, 0)]
    public void The_plain_readers_give_all_or_nothing(string? text, int number, int[] numbers, int parts, int lines)
    {
        var row = text is null ? null : new ConfConstants("KEY", text);

        Assert.Equal(number, row.GetInteger());
        Assert.Equal(numbers, row.GetIntegerArr());
        Assert.Equal(parts, row.GetStringArr().Count);
        Assert.Equal(lines, Log.Count(line => line.Contains("key = KEY")));
    }
}
