using System.Collections;
using System.Collections.Specialized;
using System.Net;

namespace Tessaroon.Client;

/// <summary>Keeps the wallet's page loaded and its access parameter fresh. It lives on the object of <see cref="SDKManager"/>.</summary>
public sealed class WalletManager : Component
{
    public const float FirstRefresh = 60, RefreshEvery = 400, ReloadPause = 0.5f;

    private SceneObject? UIRootObject;
    private bool isRefreshing;
    private bool showsNextPage;

    /// <summary>Null while the game has no wallet, which only the debug panel adds.</summary>
    public static WalletManager? Existing => SDKManager.Instance.Get<WalletManager>();

    public WebView? View { get; private set; }

    /// <summary>The access parameter goes to no other site, and no other site is obeyed.</summary>
    private bool ShowsOwnPage => Http.TryParseAddress(GlobalConstants.GameWalletUrl, out var wallet)
        && View?.Address?.GetLeftPart(UriPartial.Authority) == wallet.GetLeftPart(UriPartial.Authority);

    [DebugAction("Wallet")]
    public static void Open()
    {
        var wallet = Existing ?? SDKManager.Instance.SceneObject.Add<WalletManager>();
        wallet.DestroyWebView();
        wallet.showsNextPage = true;
        wallet.StartRefreshToken();
        wallet.RepeatingRefreshWalletToken();
    }

    public void StartRefreshToken()
    {
        CancelCalls();
        isRefreshing = true;
        CallLater(FirstRefresh, RepeatingRefreshWalletToken, RefreshEvery);
    }

    public void RepeatingRefreshWalletToken() => SDKManager.Instance.SdkRequestWebUrl();

    public void RefreshTokenCallBack()
    {
        var parameter = WebUtility.UrlEncode(SDKManager.Instance.webParam.Replace("?ui=", ""));
        if (View is null) InitWallet();
        else if (ShowsOwnPage) View.RunScript($"window.refreshToken('{parameter}')");
    }

    public void InitWallet()
    {
        if (View is null)
        {
            View = SceneObject.Add<WebView>();
            View.UserAgent += " TessaroonZombie/1.0.0";
            View.UrlScheme = "olbriskwebview";
            View.BackgroundColour = Colour.FromBytes(0, 0, 0);
            View.PageFinished += OnPageFinished;
            View.MessageReceived += Obey;
            View.CloseAsked += OnCloseWebView;
        }

        UIRootObject ??= LayerManager.UIRootObject;
        View.ReferenceArea = UIRootObject?.Transform;
        View.Load(CommonUtil.GetWalletUrl());
    }

    public void ShowWallet() => View?.Show();

    public void OnCloseWebView() => View?.Hide();

    [Uncalled]
    public void BindPopup()
    {
        ShowWallet();
        View?.RunScript("window.openModal('wallet')");
    }

    public void RefreshToken()
    {
        if (View is not null) SDKManager.Instance.SdkRequestWebUrl();
    }

    public void OnPageLoadError(int statusCode)
    {
        if (statusCode != (int)HttpStatusCode.OK) OnCloseWebView();
    }

    public void ReloadWebView()
    {
        var wasRefreshing = isRefreshing;
        DestroyWebView();
        if (wasRefreshing) StartRefreshToken();
        StartRoutine(LoadAfterPause());
    }

    /// <summary>The new page is shown as soon as it is there.</summary>
    public void ReOpenWebView()
    {
        ReloadWebView();
        showsNextPage = true;
    }

    public void DestroyWebView()
    {
        CancelCalls();
        StopAllRoutines();
        isRefreshing = false;
        showsNextPage = false;
        View?.Destroy();
        View = null;
        UIRootObject = null;
    }

    protected override void OnAwake() => NotificationManager.Instance.Add(ApplicationCMD.WALLET_PARAM_REFRESH, RefreshTokenCallBack, this);

    protected override void OnDestroy() => DestroyWebView();

    private IEnumerator LoadAfterPause()
    {
        yield return Wait.Seconds(ReloadPause);
        InitWallet();
    }

    private void OnPageFinished(int statusCode)
    {
        View?.OpensLinksOutside = true;
        if (showsNextPage) ShowWallet();
        showsNextPage = false;
        OnPageLoadError(statusCode);
    }

    private void Obey(string command, NameValueCollection arguments)
    {
        if (!ShowsOwnPage) return;

        switch (command)
        {
            case "close":
                OnCloseWebView();
                break;
            case "tokenexpired":
                RefreshToken();
                break;
            case "gomarket" when arguments["tab"] is { } tab:
                NotificationManager.Instance.Notify(ApplicationCMD.WALLET_TO_MARKET, tab);
                OnCloseWebView();
                break;
            case "reopenwallet":
                ReOpenWebView();
                break;
        }
    }
}
