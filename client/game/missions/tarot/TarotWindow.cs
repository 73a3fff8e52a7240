namespace Tessaroon.Client;

/// <summary>What the two pages of the tarot share: counters, help, and closing when their day or the activity is over.</summary>
[SideButton("Moon", rank: 4, Badge = RedDotType.Summon, Gate = nameof(IsOffered), SecondsLeft = nameof(DayLeft), Opener = nameof(Open))]
public abstract class TarotWindow : UIWindow
{
    [Child("Window/Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Window/GameButton_Info")] private readonly GameButton GameButton_Tip = null!;
    [Child("Window/Rect_Gem")] private readonly ResourcesItem gems = null!;
    [Child("Window/Rect_Food")] private readonly ResourcesItem food = null!;
    [Child("Window/Rect_Mineral")] private readonly ResourcesItem iron = null!;
    [Child("Window/EndTime/Text")] private readonly Text Text_EndTime = null!;

    private long dayShown;

    public override bool IsFullScreen => true;

    protected ResourcesItem[] Counters => [food, iron, gems];

    protected static ActivityModel Tarot => ActivityModel.Instance;

    private static bool IsOffered => Tarot.IsTarotRunning;

    private static long DayLeft => Math.Max(0, ActivityModel.SecondsUntil(Tarot.tarotDayEndTime));

    public override void OnBack() => Close();

    protected override void OnInit()
    {
        // After midnight the shop does not lead back to yesterday's table.
        gems.OnShopClose = Open;
        GameButton_Close.Clicked += OnBack;
        GameButton_Tip.Clicked += ShowHelp;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        dayShown = Tarot.tarotDayEndTime;
        RunTimer.Instance.AddClock(WatchClock, WhileOpen);
        SetEndTime();
    }

    /// <summary>Writes the countdowns anew.</summary>
    protected virtual void SetEndTime() => Text_EndTime.Value =
        GameText.Of("summon_main_panel_desc_002") + TimeHelper.ToTimeText4(ActivityModel.SecondsUntil(Tarot.tarotEndTime));

    private static void Open() => Tarot.OpenTarot();

    private void ShowHelp() => TipManager.Instance.ShowCommonTip(
        "", GameText.Of("UI_Window_tarot_tip_help_new"), GameButton_Tip.Transform.WorldPosition);

    private void WatchClock()
    {
        if (IsOffered && DayLeft > 0 && dayShown == Tarot.tarotDayEndTime) SetEndTime();
        else OnBack();
    }
}
