using System.Text.Json.Nodes;

namespace Tessaroon.Client;

/// <summary>The one way to the platform's SDK, and the one place where its answers arrive.</summary>
public sealed partial class SDKManager : SingletonComponent<SDKManager>, ISessionState
{
    private static readonly SDKBase Absent = new();

    /// <summary>The player has logged out, so until the next login each start asks who is there.</summary>
    public static bool IsLogout
    {
        get => Settings.GetInt(nameof(IsLogout)) != 0;
        set => Settings.Set(nameof(IsLogout), value ? 1 : 0);
    }

    public SDKBase sdkObj { get; set; } = new SDKForAndroid();

    /// <summary>The start-up road has been set going, which happens once in a process.</summary>
    public bool SdkAlreadyInit { get; set; }

    private static bool IsHidden => GameConfigManager.Instance.HideSDKLogin;
    private static PlayerModel Player => PlayerModel.Instance;
    private static NotificationManager Events => NotificationManager.Instance;

    /// <summary>In a build without the SDK every request ends here, without effect.</summary>
    private SDKBase Native => IsHidden ? Absent : sdkObj;

    /// <summary>How the native side answers: with the name of a public method and its text, its number or nothing.</summary>
    public void Deliver(string method, params object[] arguments)
    {
        if (typeof(SDKManager).GetMethod(method, Array.ConvertAll(arguments, argument => argument.GetType())) is { } answer)
            answer.Invoke(this, System.Reflection.BindingFlags.DoNotWrapExceptions, binder: null, arguments, culture: null);
        else EngineLog.Error($"The SDK answered with {method}, which nobody takes");
    }

    public void InitSdk()
    {
        tokenLoginRetryNum = 0;
        SdkAlreadyInit = true;
        SetGameVersion();
        Native.SDKInit();
    }

    public void SetGameVersion() => Native.SetGameVersion(GlobalConstants.ClientVersion);

    public void OnSDKInitSuccess(string message)
    {
        Record(FlowStep.SdkStarted);
        GameUpdateManager.StartCheckForceUpdate(1);
        GlobalConstants.initializeState = InitializeState.SDKInitSucceed;
    }

    public void SwitchAccount() => NetConnectManager.Instance.SDkSwitchUserAndRestartGame(true);

    public void OnSwitchThirdUserSuccess(string json)
    {
        // The restart forgets the player and runs the road anew, so the linked account waits for that road's login.
        SwitchAccount();
        linkedAccount = Json.Parse(json);

        // The switch has emptied the settings; without this mark the next start would enter a guest's city.
        Settings.Set(GlobalConstants.SDKFirstLogin, 1);
    }

    // Whoever holds the access token is let into that player's wallet.
    void ISessionState.OnSessionEnded() => webParam = "";

    protected override void OnStart()
    {
        if (!IsHidden) CrashReports.Instance.Watch(GameConfigManager.Instance.CrashReportDebugMode);
    }

    private static void Record(FlowStep step, string text = "") => DataCollectionManager.Record(step, text);

    private void EnterLinked(JsonNode account)
    {
        Player.IsGoogle = Field("is_gp_bind");
        Player.GoogleName = Field("gp_name");
        Player.IsTw = Field("is_tw_bind");
        Player.TwName = Field("tw_name");
        Player.IsLine = Field("is_line_bind");
        Player.LineName = Field("line_name");
        Player.IsFB = Field("is_fb_bind");
        Player.FBName = Field("fb_name");
        Player.IsNaver = Field("is_naver_bind");
        Player.NaverName = Field("naver_name");
        Player.SetExtInfo(Json.Write(new JsonObject { ["sign"] = Field("Sign"), ["timeStamp"] = Field("TimeStamp") }));
        Player.SetChannelAction(Field("ChannelAction"));

        Remember(Field("Sign"), Field("ChannelId"), Field("DeviceId"));
        StartGameLobby(Field("Token"), GetCpId(), GetAppId(), Field("ChannelId"));

        string Field(string name) => Json.Text(account, name) ?? "";
    }
}
