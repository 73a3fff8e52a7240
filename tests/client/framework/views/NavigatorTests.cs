namespace Tessaroon.Client.Tests;

public class NavigatorTests : WindowTest
{
    /// <summary>Steps: 10 opens that window and waits for it, +10 only opens it, -10 hides it, ~10 loads it ahead, a dot waits.</summary>
    [Theory]
    [InlineData("10 20 30", "10 20 30", "")]
    [InlineData("10 20 21", "10 21", "20")]
    [InlineData("10 20 30 11", "11", "30 20 10")]
    [InlineData("12 10", "12 10", "")]
    [InlineData("12 10 all", "", "12 10")]
    [InlineData("10 20 -10", "20", "10")]
    [InlineData("10 -10 10", "10", "")]
    [InlineData("10 20 10", "10 20", "")]
    [InlineData("10 20 back", "10", "20")]
    [InlineData("10 20 back back back", "", "20 10")]
    [InlineData("+10 +10 .", "10", "")]
    [InlineData("10 +11 -11 .", "10", "11")]
    [InlineData("+10 -10 +10 .", "10", "")]
    [InlineData("+10 all .", "", "10")]
    [InlineData("20 -20 +10 +20 .", "10 20", "")]
    [InlineData("~20 . 10 20", "10 20", "")]
    [InlineData("~20 +20 .", "20", "")]
    [InlineData("+20 ~20 .", "20", "")]
    [InlineData("~20 .", "", "")]
    [InlineData("10 13", "10", "")]
    [InlineData("10 13 13 back", "", "10")]
    [InlineData("+13 -13 .", "", "")]
    [InlineData("10 999", "10", "")]
    public void Steps_leave_these_windows_open_and_those_closed(string steps, string open, string closed)
    {
        foreach (var step in steps.Split(' '))
        {
            if (step == ".") WaitForLoads();
            else if (step == "back") Hand.Strike(Key.Escape);
            else if (step == "all") WindowManager.HideAllWindow();
            else if (step[0] == '+') WindowManager.ShowWindow(int.Parse(step));
            else if (step[0] == '-') WindowManager.HideWindow(-int.Parse(step));
            else if (step[0] == '~') WindowManager.PreInitWindow(int.Parse(step[1..]), 1);
            else Open(int.Parse(step));
        }

        Assert.Equal((open, closed), (string.Join(' ', Navigator.ActiveWindows), string.Join(' ', Navigator.InActiveWindows)));
        Assert.All([Low, OtherLow, Pinned, Middle, OtherMiddle, High, Missing], id =>
        {
            var wanted = Navigator.ActiveWindows.Contains(id);
            Assert.Equal(wanted ? WindowState.Open : WindowState.Closed, Navigator.GetWindowData(id)!.State);
            Assert.Equal(wanted, Window(id).ViewRoot is { ActiveInHierarchy: true });
        });
        Assert.Equal(steps.Contains("13"), TakeErrors().Any(error => error.Contains("Nowhere/Nothing")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_missing_template_is_told_to_a_player_who_waits_for_its_window(bool isAwaited)
    {
        if (isAwaited) WindowManager.ShowWindow(Missing);
        else WindowManager.PreInitWindow(Missing);
        WaitForLoads();

        Assert.NotEmpty(TakeErrors());
        Assert.Equal(isAwaited, BuildingWindowParts.Says(TipManager.Instance.Shown(TipsType.ErrorTips)).Contains("will not open"));
    }

    [Fact]
    public void The_hooks_run_in_their_order_and_a_star_marks_those_that_see_the_window_open()
    {
        Open(Low);
        Heard.Clear();

        WindowManager.ShowWindow(OtherLow, "a");
        WindowManager.ShowWindow(OtherLow, "b");
        Assert.Empty(Heard);
        WaitForLoads();
        WindowManager.ShowWindow(OtherLow, "c");
        WindowManager.ShowWindow(Low);

        Assert.Equal(
            "11:init 10:close* 11:data=b 11:open 11:later* 11:data=c* 11:close* 10:data= 10:open 10:later*", string.Join(' ', Heard));
    }

    [Fact]
    public void A_window_hidden_while_it_loads_runs_its_hooks_in_pairs()
    {
        WindowManager.ShowWindow(Low);
        WindowManager.HideWindow(Low);
        Host.StepUntil(() => !Navigator.IsActive(Low));

        Assert.Equal("10:init 10:data= 10:open 10:later* 10:close*", string.Join(' ', Heard));
    }

    [Theory]
    [InlineData("init")]
    [InlineData("data=")]
    [InlineData("open")]
    [InlineData("later")]
    [InlineData("close")]
    public void A_window_may_hide_itself_in_any_hook(string hook)
    {
        Window(Low).During = now => WindowManager.HideWindow(now == hook ? Low : Missing);
        Open(Low);
        if (hook == "close") WindowManager.HideWindow(Low);

        Assert.Equal((WindowState.Closed, false), (Navigator.GetWindowData(Low)!.State, Window(Low).ViewRoot!.Active));
        Assert.Single(Heard, "10:close*");
    }

    [Fact]
    public void A_window_whose_hooks_fail_is_logged_and_still_opens_and_closes()
    {
        Window(Low).During = hook => throw new InvalidOperationException(hook);
        Open(Low);
        Assert.True(WindowManager.IsOpen(Low));
        Hand.Strike(Key.Escape);

        Assert.False(WindowManager.IsActive(Low));
        Assert.Equal(5, TakeErrors().Length);
    }

    [Theory]
    [InlineData(true, false, true)]
    [InlineData(false, false, false)]
    [InlineData(true, true, false)]
    public void A_late_gate_decides_unless_the_window_was_hidden_meanwhile(bool answer, bool hidden, bool opens)
    {
        Action<bool>? gate = null;
        Open(Low);
        Window(OtherLow).PrepareAction = (reply, _) => gate = reply;
        Open(OtherLow);
        if (hidden) WindowManager.HideWindow(OtherLow);

        gate!(answer);

        Assert.Equal((opens, opens, !opens), (Navigator.IsActive(OtherLow), Window(OtherLow).ViewRoot!.Active, Navigator.IsOpen(Low)));
    }

    [Fact]
    public void Hiding_all_does_not_wait_for_an_effect_that_takes_its_time()
    {
        Window(Low).Effect = new SlowExit();
        Open(Low, Middle);

        WindowManager.HideAllWindow();
        Assert.Equal([Low], Navigator.ActiveWindows);
        Host.Step();
        Assert.Empty(Navigator.ActiveWindows);
    }

    [Fact]
    public void The_backdrop_lies_beneath_the_top_modal_window_whatever_the_screens_do()
    {
        Open(Low, Middle, High);
        var blocker = Stage.Find("ModalBlocker")!.Transform;
        ScreenManager.RegistScreen<UIScreen>(9, PlainWindow.Template, PlainWindow.Template);
        ScreenManager.Navigator.ShowWindowNow(9);
        Assert.Equal(Window(Middle).ViewRoot!.Transform.SiblingIndex - 1, blocker.SiblingIndex);

        Hand.Tap(new Vector2(20, 20));
        Assert.Equal([Low, High], Navigator.ActiveWindows);
        Assert.Equal(Window(Low).ViewRoot!.Transform.SiblingIndex - 1, blocker.SiblingIndex);

        Hand.Tap(new Vector2(20, 20));
        Assert.Equal([Low, High], Navigator.ActiveWindows);
        WindowManager.HideWindow(Low);
        Assert.False(blocker.SceneObject.Active);
    }

    [Fact]
    public void A_lifted_backdrop_still_takes_the_tap()
    {
        Open(Middle);
        WindowNavigator.AddCanvas(24);
        WindowNavigator.RemoveCanvas();
        WindowNavigator.AddCanvas(24);
        Host.Step();
        Assert.Equal(24, SortingOrder.Of(Stage.Find("ModalBlocker")!));

        Hand.Tap(new Vector2(20, 20));
        Assert.False(WindowManager.IsOpen(Middle));
    }

    [Fact]
    public void A_window_can_open_within_the_call_on_a_slow_driver_too()
    {
        using var store = new SlowStore();
        Navigator.ShowWindowNow(Low);
        Assert.True(WindowManager.IsOpen(Low));
    }

    [Fact]
    public void A_child_brings_its_parent_back_once()
    {
        Open(Low);
        WindowMemoryManager.ShowWindow(Low, "mine", OtherLow, null);
        WaitForLoads();
        WindowMemoryManager.HideWindow(OtherLow);
        Assert.Equal((Low, "mine"), (WindowManager.CurrentWindow, Window(Low).Data));

        WindowManager.HideWindow(Low);
        WindowMemoryManager.HideWindow(OtherLow);
        Assert.Empty(Navigator.ActiveWindows);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_window_that_is_left_stays_until_the_next_one_shows(bool byBackKey)
    {
        Open(OtherLow);
        Window(OtherLow).Back = () => WindowMemoryManager.HideWindow(OtherLow);
        WindowMemoryManager.ShowWindow(Low, null, OtherLow, null);
        for (var frame = 0; !WindowManager.IsOpen(Low); frame++)
        {
            if (frame < 2 && byBackKey) Navigator.BackWindow(OtherLow);
            else if (frame < 2) WindowMemoryManager.HideWindow(OtherLow);
            Assert.True(WindowManager.IsOpen(OtherLow));
            Host.Step();
        }

        Assert.Equal([Low], Navigator.ActiveWindows);
    }

    [Theory]
    [InlineData("0", false)]
    [InlineData("1", true)]
    public void A_constant_switches_the_talents_off(string value, bool opens)
    {
        ConfConstants.dic["SWITCH_OF_TALENT"] = new("SWITCH_OF_TALENT", value);
        WindowManager.RegistWindow<Spy>(WindowType.Window_Talent, "", PlainWindow.Template, isHot: true);

        Open(WindowType.Window_Talent);

        Assert.Equal(opens, WindowManager.IsOpen(WindowType.Window_Talent));
    }

    [Fact]
    public void The_chosen_members_of_a_group_keep_the_order_of_its_list()
    {
        WindowManager.RegistWindow(50, [High, Low, Middle], "", "", false, false, AlignType.Center, false, 1);
        WindowManager.SetWindowOpenList([Middle, High, Low, High], clear: true);
        WindowManager.SetWindowOpen(High, false);

        Assert.Equal([Low, Middle], Navigator.GetWindowData(50)!.OpenList!);
    }

    private sealed class SlowExit : IEffect
    {
        public void Show(SceneObject target, Action? onComplete, params object[] args) => onComplete!();

        public void Hide(SceneObject target, Action? onComplete, params object[] args) => MainThread.Post(target, onComplete!);
    }
}
