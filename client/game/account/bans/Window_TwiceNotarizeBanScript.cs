namespace Tessaroon.Client;

/// <summary>Says why the account is barred and for how long. It leads back to the start.</summary>
[Window(WindowType.Window_TwiceNotarizeBan, "Window_TwiceNotarize/Window_TwiceNotarizeBan", Level = 3, Modal = true, TapCloses = true)]
public sealed class Window_TwiceNotarizeBanScript : ConfirmationWindow<Window_TwiceNotarizeBanScript.Param>
{
    [Child("GameButtonBlue_Support")] private readonly GameButton GameButton_Support = null!;
    [Child("GameButton_Notarize")] private readonly GameButton GameButton_OK = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;

    protected override int? BackdropOrder => AboveWindows;

    protected override void bindingData()
    {
        GameButton_Support.Clicked += SDKManager.Instance.ShowConversation;
        GameButton_OK.Clicked += Leave;
        GameButton_Close.Clicked += Leave;
        RunTimer.Instance.AddClock(CountDown, PresentLife);
    }

    protected override void initUI() => Say(GameText.Of("ban_title"), BanModel.DescribeAccountBan(Asked.reason, Asked.lefttime));

    /// <summary>The connections are closed, so every way out has to start over.</summary>
    protected override void Leave()
    {
        TipManager.Instance.HideDialog();
        CloseAndRun(NetConnectManager.Instance.ReConnectServer);
    }

    private void CountDown()
    {
        if (IsOpen && Asked.lefttime != BanModel.Permanent) initUI();
    }

    /// <summary>The reason, and the end of the ban in Unix milliseconds.</summary>
    public readonly record struct Param(string? reason, long lefttime);
}
