namespace Tessaroon.Client.Tests;

public sealed class SwitchTests : PlayerTest
{
    private const string Ruled = SwitchConstants.CHAT_FILTER_SPECIAL_CONTROL;

    public SwitchTests() => GlobalConstants.ClientVersion = "1.0.1";

    private static ApplicationModel Switches => ApplicationModel.Instance;

    [Theory]
    [InlineData("", "0")]
    [InlineData("[]", "0")]
    [InlineData("[{}]", "1")]
    [InlineData("""[{"p":1}]""", "1")]
    [InlineData("""[{"p":2,"v":""}]""", "0")]
    [InlineData("""[{"v":"1.0.0;1.0.1"}]""", "1")]
    [InlineData("""[{"p":"1","v":"v1.0.0 | v1.0.1"}]""", "1")]
    [InlineData("""[{"p":1,"v":"1.0.10,11.0.1,1.0.1.2"}]""", "0")]
    [InlineData("""[{"p":2},{"p":1,"v":"1.0.1"}]""", "1")]
    public void A_rule_list_is_on_where_a_rule_names_this_platform_and_this_very_version(string rules, string reads)
    {
        Send(Ruled, rules);
        Send("plain", rules);
        Assert.Equal((reads, rules), (Switches.GetSwitch(Ruled), Switches.GetSwitch("plain")));
    }

    [Theory]
    [InlineData("[{")]
    [InlineData("1")]
    [InlineData("[1]")]
    [InlineData("{}")]
    public void A_malformed_list_is_off_and_logged_once(string rules)
    {
        Send(Ruled, rules);
        Assert.Equal(("0", "0"), (Switches.GetSwitch(Ruled), Switches.GetSwitch(Ruled)));
        Assert.Single(TakeErrors());
    }

    [Theory]
    [InlineData("30", 30)]
    [InlineData("-1", 24)]
    [InlineData("high", 24)]
    public void The_stronghold_has_a_limit_whatever_the_switch_says(string value, int limit)
    {
        Send(SwitchConstants.STRONGHOLD_LEVEL_LIMIT, value);
        Assert.Equal(limit, Switches.StrongholdLevelLimit);
    }

    [Theory]
    [InlineData("1.0.0;1.0.1", 1)]
    [InlineData("1.0.10", 0)]
    public void The_way_of_downloading_is_stored_for_the_next_start(string versions, int method)
    {
        Send(SwitchConstants.HTTP_REQUEST_METHOD_LIB_NEW_VERSION, versions);
        Assert.Equal(method, Settings.GetInt(GlobalConstants.HttpMethod, -1));
    }

    [Theory]
    [InlineData(" TRUE ", 9, 1, false)]
    [InlineData("true", 9, 4, true)]
    [InlineData("true", 10, 1, true)]
    [InlineData("false", 1, 0, true)]
    public void The_test_spares_only_new_players_of_a_low_level_the_advertisements(string parameter, int level, int days, bool sees)
    {
        new MadeUpPlayer { Level = level }.LogIn(human => human.timeCreate = TimeHelper.GetCurrentUTC() - days * 86_400_000L);
        Switches.SetAbTest([new() { key = "newNoAd", msgParams = { parameter } }]);
        Assert.Equal(sees, Switches.isAdAbTestSeeAd);
    }

    private static void Send(string key, string value) =>
        new SCCommonHandler().OnSCGameSwitchList(new() { switchs = { new DGameSwitch { switchKey = key, switchValue = value } } });
}
