namespace Tessaroon.Client;

/// <summary>The feature switches and A/B tests that the server sends after the login. A switch that it has not sent reads "0".</summary>
public sealed partial class ApplicationModel : Singleton<ApplicationModel>, ISessionState
{
    private readonly Dictionary<string, string> switchDic = [];
    private readonly Dictionary<string, List<string>> abTestDict = [];
    private readonly HashSet<string> reported = [];

    /// <summary>Ad units by placement; a placement without one takes <see cref="DefaultAdUnit"/>.</summary>
    public Dictionary<AdType, string> mopubDict { get; } = [];

    /// <summary>A setting of the advertising service.</summary>
    public string DefaultAdUnit { get; set; } = "city-balloon";

    public bool isAdAbTestSeeAd { get; private set; } = true;
    public bool isNewbieQuestAb_CanShow { get; private set; } = true;

    /// <summary>Switches that the list leaves out keep their values.</summary>
    public void SetSwitch(IEnumerable<DGameSwitch> switches)
    {
        foreach (var entry in switches) switchDic[entry.switchKey ?? ""] = entry.switchValue ?? "";
    }

    /// <summary>A key that ends in "special_control" holds a rule list, and reads as what that says for this client.</summary>
    public string GetSwitch(string key)
    {
        if (!switchDic.TryGetValue(key, out var value)) return "0";
        return HoldsRules(key) ? ParseNewSwitch(value) : value;
    }

    /// <summary>A list that cannot be read counts as "0" and is logged once.</summary>
    public string ParseNewSwitch(string? value)
    {
        if (string.IsNullOrEmpty(value)) return "0";
        var applies = SwitchRules.Apply(value, GlobalConstants.ClientVersion);
        if (applies is null) Report("rule list", value);
        return applies == true ? "1" : "0";
    }

    public bool GetNewSpecialSwitch(string key) => HoldsRules(key) && IsOne(key);

    public bool IsSwitchDataBack() => switchDic.Count > 0;

    /// <summary>The switch holds versions separated by ";", and this client's is one of them.</summary>
    public bool ListsThisVersion(string key) => GetSwitch(key).Split(';').Contains(GlobalConstants.ClientVersion);

    /// <summary>True when rewarded videos are switched off for this version.</summary>
    public bool AdSwitch() => ListsThisVersion(SwitchConstants.AD_FUNC_CLOSE_VERSION);

    public string GetMopubId(AdType adType) => mopubDict.GetValueOrDefault(adType, DefaultAdUnit);

    public List<string>? GetAbTestParam(string key) => abTestDict.GetValueOrDefault(key);

    public void SetAbTest(IEnumerable<DAbTest> tests)
    {
        foreach (var test in tests)
        {
            abTestDict[test.key ?? ""] = test.msgParams;
            foreach (var (index, parameter) in test.msgParams.Index())
                EngineLog.Info($"#abTestParam#  key = {test.key},value = [index = {index},param = {parameter}]");
        }

        isAdAbTestSeeAd = isCanSeeAd();
        isNewbieQuestAb_CanShow = IsNewbieQuestOpen();
    }

    /// <summary>New players of the test "newNoAd" are spared advertisements until they reach a level or an age.</summary>
    public bool isCanSeeAd() =>
        AbTestSays("newNoAd") != true
        || PlayerModel.Instance.Level >= GameConstants.NEW_PLAYER_NO_AD_NEED_LEVEL.Value
        || TimeHelper.GetCurrentUTC() - PlayerModel.Instance.createTime > GameConstants.NEW_PLAYER_NO_AD_NEED_TIME.Value * 1000;

    public void OnSessionEnded()
    {
        switchDic.Clear();
        abTestDict.Clear();
        isAdAbTestSeeAd = isNewbieQuestAb_CanShow = true;
    }

    private static bool HoldsRules(string key) => key.EndsWith(SwitchConstants.SPECIAL_CONTROL, StringComparison.Ordinal);

    private bool IsZero(string key) => GetSwitch(key) == "0";

    private bool IsOne(string key) => GetSwitch(key) == "1";

    private bool IsNewbieQuestOpen() => AbTestSays("newbieQuest") == true;

    private bool? AbTestSays(string key)
    {
        if (GetAbTestParam(key) is not [var first, ..]) return null;
        if (bool.TryParse(first, out var answer)) return answer;
        Report("A/B parameter", first);
        return null;
    }

    private void Report(string what, string value)
    {
        if (reported.Add(value)) Log.Error($"The server sent a malformed {what}", CommonUtil.StringTruncat(value, 200, "…"));
    }
}
