namespace Tessaroon.Client;

// The calendar gift and the extra hero. The game's own server starts neither.
public sealed partial class ActivityModel
{
    private const int ExtraHeroActivity = 1100;

    public int calendarGiftSn, activityType;
    public long calendarGiftEndTime;
    public List<DDailyGrid> calendarGiftList = [];
    public DDailyGrid? todayCalendarGiftInfo;
    public SCCommonActivityInfo? commonActivityInfo;

    public void OnSCCalendarGiftInit(int calendarGiftSn, int activityType, long calendarGiftEndTime, List<DDailyGrid> grids)
    {
        this.calendarGiftSn = calendarGiftSn;
        this.activityType = activityType;
        this.calendarGiftEndTime = calendarGiftEndTime;
        calendarGiftList = [.. grids];
        SetTodayCalendarGift();
        NotificationManager.Instance.Notify(ApplicationCMD.MAIN_UI_GIFT_UPDATE);
    }

    public void OnSCCalendarGiftUpdate(List<DDailyGrid> grids)
    {
        foreach (var grid in grids)
        {
            if (calendarGiftList.FindIndex(known => known.num == grid.num) is >= 0 and var index) calendarGiftList[index] = grid;
        }

        SetTodayCalendarGift();
        NotificationManager.Instance.Notify(ApplicationCMD.MAIN_UI_GIFT_UPDATE);
        NotificationManager.Instance.Notify(ApplicationCMD.RefreshChristmasGift);
    }

    [Uncalled]
    public bool ExtraHeroActivityOpen() =>
        commonActivityInfo is { activityType: ExtraHeroActivity } info && info.startTime + 999 < Now * 1000L
        && SecondsUntil(info.endTime) > 0;

    [Uncalled]
    public string ExtraHeroActivityEndTimeStr() =>
        commonActivityInfo is { activityType: ExtraHeroActivity } info ? TimeHelper.ToTimeText4(SecondsUntil(info.endTime)) : "";

    public void SetTodayCalendarGift() =>
        todayCalendarGiftInfo = calendarGiftList.Find(grid => grid.status is 2 or 3) ?? todayCalendarGiftInfo;

    private void ForgetOtherActivities()
    {
        calendarGiftEndTime = calendarGiftSn = activityType = 0;
        calendarGiftList = [];
        todayCalendarGiftInfo = null;
        commonActivityInfo = null;
    }
}
