namespace Tessaroon.Client;

/// <summary>Whether and how the network is tried before an advert is downloaded.</summary>
public sealed class PingParams : Singleton<PingParams>
{
    public const string PingSwitchPrefKey = "pingSwitch";

    private bool? serverSwitch;

    public bool IsInitial => ResultCallBack is not null && Ip != "";
    public string Ip { get; set; } = "";

    /// <summary>Seconds that one test lasts.</summary>
    public float TestTime { get; set; } = 3;

    /// <summary>Seconds after which one probe counts as lost.</summary>
    public float Timeout { get; set; } = 1;

    public Wait PingInterval { get; set; } = Wait.Seconds(0.5f);

    /// <summary>The average round trip, in milliseconds, below which the network is good.</summary>
    public float PingThreshold { get; set; } = 500;

    /// <summary>Seconds between the starts of two tests.</summary>
    public float TestCd { get; set; } = 30;

    public Action<float>? ResultCallBack { get; private set; }

    /// <summary>Without an address to probe there is no test.</summary>
    /// <param name="callBack">Takes the average round trip of each test.</param>
    public void Initial(Action<float> callBack)
    {
        Ip = GameConstants.PING_IP_A.Value;
        ResultCallBack = callBack;
    }

    /// <summary>The server's switch is read once, as soon as it has arrived.</summary>
    public bool GetPingSwitch()
    {
        if (serverSwitch is { } known) return known;
        var usual = PingUtil.Inst.pingSwitchDefaultValue;
        if (!ApplicationModel.Instance.IsSwitchDataBack()) return usual;
        var value = ApplicationModel.Instance.GetSwitch("ad_download_network_func_special_control");
        serverSwitch = value == "1" || (value != "0" && usual);
        Settings.Set(PingSwitchPrefKey, value);
        Log.Info($"从服务器解析：{serverSwitch}");
        return serverSwitch.Value;
    }
}
