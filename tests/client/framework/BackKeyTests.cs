namespace Tessaroon.Client.Tests;

public sealed class BackKeyTests : ShellTest
{
    private const int SomeWindow = 900_001;

    public BackKeyTests() => WindowManager.RegistWindow<UIWindow>(SomeWindow, "Shell/Toast", "Shell/Toast");

    [Theory]
    [InlineData(1.5f, true)]
    [InlineData(2.5f, false)]
    public void At_home_the_first_press_gives_a_hint_and_a_second_soon_after_quits(float seconds, bool quits)
    {
        Show(ScreenType.HOME_SCREEN);
        PressBack();
        Assert.Equal(ConfKey.Get("quit_game_content")!.English, Toast.Instance.Shown);
        Assert.False(Host.WantsToQuit);
        Host.StepSeconds(seconds);
        PressBack();
        Assert.Equal(quits, Host.WantsToQuit);
        Assert.NotNull(Toast.Instance.Shown);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_open_window_takes_the_press_unless_a_zombie_hatches(bool hatching)
    {
        Show(ScreenType.HOME_SCREEN);
        Open(SomeWindow);
        HeroModel.Instance.isFuhuaingZombie = hatching;
        PressBack();
        Assert.Equal(hatching, WindowManager.IsOpen(SomeWindow));
        Assert.Null(Toast.Instance.Shown);
    }

    [Fact]
    public void A_quick_run_of_presses_that_has_closed_a_window_does_not_quit()
    {
        Show(ScreenType.HOME_SCREEN);
        Open(SomeWindow);
        for (var press = 0; press < 5; press++) PressBack();
        Assert.False(WindowManager.IsOpen(SomeWindow) || Host.WantsToQuit);

        Host.StepSeconds(1);
        PressBack();
        PressBack();
        Assert.True(Host.WantsToQuit);
    }

    [Fact]
    public void Away_from_home_it_never_quits()
    {
        Show(ScreenType.LOADING_SCREEN);
        PressBack();
        PressBack();
        Assert.False(Host.WantsToQuit);
    }

    [Fact]
    public void A_quick_run_of_presses_that_has_led_home_does_not_quit()
    {
        Show(ScreenType.LOADING_SCREEN);
        PressBack();
        Show(ScreenType.HOME_SCREEN);
        PressBack();
        PressBack();
        Assert.False(Host.WantsToQuit);
    }

    [Fact]
    public void The_screen_rests_under_a_full_window_and_is_back_before_a_frame_is_drawn_without_it()
    {
        const int fullWindow = 900_002;
        WindowManager.RegistWindow<FullWindow>(fullWindow, "Shell/Toast", "Shell/Toast");
        var told = new List<object?>();
        NotificationManager.Instance.Add(ApplicationCMD.SET_SCREEN_ACTIVE, told.Add);
        Open(fullWindow);
        WindowManager.HidePopWindow();
        Assert.Equal([false, true], told);
    }

    /// <summary>Shows an empty screen under the id of a real one.</summary>
    private void Show(int screen)
    {
        ScreenManager.UnRegistScreen(screen);
        ScreenManager.RegistScreen<UIScreen>(screen, "Shell/Toast", "Shell/Toast");
        ScreenManager.ShowScreen(screen);
        Host.StepUntil(() => ScreenManager.IsOpen(screen));
    }

    private void PressBack() => Hand.Strike(Key.Escape);

    private sealed class FullWindow : UIWindow
    {
        public override bool IsFullScreen => true;
    }
}
