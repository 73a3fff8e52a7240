using System.Text.Json.Nodes;

namespace Tessaroon.Client;

/// <summary>Takes the place of the native SDK, which a desktop does not have. The game cannot tell the difference.</summary>
internal sealed partial class StandInActivity : Singleton<StandInActivity>, INativeActivity
{
    private const int Unauthorised = 401, Broken = 500, NoRecord = 1005, Guests = 4;

    private static readonly Dictionary<string, string> Facts = new()
    {
        ["SDKAppId"] = "tessaroon",
        ["SDKChannelId"] = "desktop",
        ["GetCpId"] = "local",
        ["SDKOS"] = CPathManager.Platform,
        ["SDKOSVersion"] = Device.OperatingSystem,
        ["SDKModel"] = Device.Model,
        ["SDKCountry"] = "",
        ["GetGpsAdid"] = "",
        ["GetAndroidId"] = "",
        ["GetAdjustAdid"] = "",
        ["SDKFCMToken"] = "",
    };

    /// <summary>Services that are out of reach here refuse, so that nobody waits for them.</summary>
    private static readonly Dictionary<string, string> Refusals = new()
    {
        ["SDKQRCodeLogin"] = "OnQRCodeLoginFail",
        ["SDKGetUserInfo"] = "OnGetUserInfoFail",
        ["SDKGetCpToken"] = "OnGetCpTokenFail",
    };

    /// <summary>The token of the account that this window is in.</summary>
    private string? entered;

    private StandInAccounts Accounts => StandInAccounts.Load(entered);

    public string? Call(string method, object?[] arguments)
    {
        // Each method has one place among these, so their order does not matter. Only Work comes last: it throws for an unknown one.
        if (method == "SDKDeviceId") return Accounts.DeviceId;
        if (method == "SDKLanguage") return Settings.GetText(PlayerModel.LanguageKey, Device.Language);
        if (Invites(method, arguments, out var result)) return result;
        if ((CallStore(method, arguments) ?? CallFilms(method, arguments)) is { } answer) return answer;
        if (Facts.TryGetValue(method, out var fact)) return fact;
        if (Refusals.TryGetValue(method, out var refusal)) Answer(refusal, Failure(NoRecord));
        else (ReportWork(method, arguments) ?? LinkWork(method, arguments) ?? PageWork(method, arguments) ?? Work(method, arguments))();
        return null;
    }

    private static string Failure(int code) => new JsonObject { ["code"] = $"{code}", ["message"] = "" }.ToJsonString();

    [DebugAction("Another account")]
    private static void AskForAccount()
    {
        var accounts = Instance.Accounts;
        var others = accounts.Tokens.Index().Where(each => each.Item != accounts.Current).TakeLast(Guests)
            .Select(each => (GameText.Of("platform_account_guest", each.Index + 1), SwitchTo(all => all.Enter(each.Item))));
        PlatformSheet.Show("platform_account", [.. others, (GameText.Of("platform_account_new"), SwitchTo(all => all.EnterNew()))]);

        static Action SwitchTo(Func<StandInAccounts, string> enter) => () => Instance.SwitchTo(enter);
    }

    private Action Work(string method, object?[] arguments) => (method, arguments) switch
    {
        ("SDKInit", []) => Start,
        ("SDKLoginGuest", []) => LogInAsGuest,
        ("SDKTokenLogin", []) => LogInAgain,
        ("SDKSendVerifyCode", [string address, int purpose]) => () => SendCode(Plain(address), purpose),
        ("SDKLogin", [string address, string code]) => () => LogInByMail(Plain(address), code),
        ("SDKEmailRegistry", [string address, string code]) => () => Register(Plain(address), code),
        ("SDKBindEmail", [string address, string code]) => () => Bind(Plain(address), code),
        ("SDKMinorAccountLogin", [string name, string password]) => () => LogInByPassword(Plain(name), password),
        ("SDKRequestWebURL", []) => () => Answer("OnRequestWebURLSuccess", $"?ui={Guid.NewGuid():N}"),
        ("SDKGetUnReadMsg", []) => () => Answer("OnGetServiceUnReadCount", "0"),
        ("ShowToast", [string text]) => () => Toast.Show(text),
        ("ExitGame", []) => Host.Current.Quit,
        ("GoMarket", [string]) => () => PlatformSheet.Show("platform_store"),
        _ => throw new MissingMethodException("The activity", method),
    };

    private void Start() => StartWith(accounts =>
    {
        if (accounts is not { IsUnreadable: true, Current: null })
        {
            Answer("OnSDKInitSuccess", "");
            return;
        }

        var message = GameText.Of("storage_accounts_damaged", Markup.Quote(StandInAccounts.FilePath));
        StartDialogs.Ask(message, "storage_begin_anew", () => Answer("OnSDKInitSuccess", ""));
    });

    private void LogInAsGuest() => StartWith(accounts => Admit("OnVisitorLoginSuccess", accounts.EnterAsGuest()));

    /// <summary>Nobody gets in without a key that is kept, so a full or write-protected disk is told until it has been seen to.</summary>
    private void StartWith(Action<StandInAccounts> use) => WithAccounts(TakeOnlyCity + use, () =>
    {
        var message = GameText.Of("storage_accounts_refused", Markup.Quote(StandInAccounts.FilePath));
        StartDialogs.Ask(message, "storage_try_again", () => StartWith(use));
    });

    /// <summary>
    /// Whoever has lost the keys, or has brought nothing but the city's file from another computer, still gets in. So does a player who
    /// goes on with a copy of the city that is older than the key.
    /// </summary>
    private static void TakeOnlyCity(StandInAccounts accounts)
    {
        if (AppServices.Instance.OwnServer is not { } server) return;

        var token = accounts.Current ?? StandInAccounts.NewSecret();
        if (server.HandOver(token, accounts.Tokens) && accounts.Current is null) accounts.Enter(token);
    }

    private void LogInAgain() => StartWith(accounts =>
    {
        if (accounts.Current is { } token) Admit("OnTokenLoginSuccess", token);
        else Answer("OnTokenLoginFail", Failure(Unauthorised));
    });

    private void WithAccounts(Action<StandInAccounts> use, Action failed)
    {
        try
        {
            StandInAccounts.Use(entered, use);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"The accounts of this device are out of reach: {exception.Message}");
            failed();
        }
    }

    private void Admit(string answer, string token)
    {
        entered = token;
        Answer(answer, new JsonObject { ["cpToken"] = token }.ToJsonString());
    }

    private void Answer(string method, params object[] arguments) =>
        MainThread.Post(this, () => SDKManager.Instance.Deliver(method, arguments));
}
