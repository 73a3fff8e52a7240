namespace Tessaroon.Client;

public partial class AppEngine
{
    private const float SecondsToConfirm = 2, QuickSeconds = 0.4f;

    private float? firstPress;
    private float latestPress = float.NegativeInfinity;

    /// <summary>The hint is out, and another press quits.</summary>
    public bool IsTiming => Time.Unscaled - firstPress <= SecondsToConfirm;

    /// <summary>The back key closes the top dialog or window, else backs out of the screen; where it cannot, it offers to quit.</summary>
    /// <remarks>It does nothing while a screen changes: it would go back from a place that nobody has seen yet.</remarks>
    public void EixtDetection()
    {
        if (!Input.BackPressed) return;
        var isHurried = Time.Unscaled - latestPress < QuickSeconds;
        latestPress = Time.Unscaled;
        if (BlackTransitionsManager.IsChangingScreen || Services.Sdk?.CloseOwnWindow() == true)
        {
            Input.TakeBack();
            return;
        }

        if (GuideManager.Instance.IsGuide)
        {
            if (isHurried && !IsTiming) Input.TakeBack();
            else CountDownAndExit();
            return;
        }

        if (HeroModel.Instance.isFuhuaingZombie) return;
        if (!WindowManager.IsOpen(WindowType.WINDOW_LOGIN)) TipManager.HideAllTips();
        if (TipManager.Instance.FrontDialog is { } dialog)
        {
            Input.TakeBack();
            if (dialog.CanBeDismissed) dialog.Dismiss();
            else CountDownAndExit();
            return;
        }

        if (WindowManager.HidePopWindow())
        {
            Input.TakeBack();
            return;
        }

        ScreenManager.HidePopScreen();
        if (ScreenManager.CurrentScreen != ScreenType.HOME_SCREEN) return;

        // A quick run of presses that has gone back does not go on to quit.
        if (isHurried && !IsTiming) Input.TakeBack();
        else CountDownAndExit();
    }

    public void CountDownAndExit()
    {
        Input.TakeBack();
        if (IsTiming)
        {
            Host.Current.Quit();
            return;
        }

        firstPress = Time.Unscaled;
        Toast.Show(LanguageManager.Instance.GetLanguageText("quit_game_content"));
    }
}
