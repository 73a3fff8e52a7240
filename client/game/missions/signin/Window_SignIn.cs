namespace Tessaroon.Client;

/// <summary>The week of sign-in gifts: six cards, and a banner for the seventh day.</summary>
[Window(WindowId, "Window_SignIn/Window_SignIn")]
[SideButton("Calendar", rank: 3, Badge = RedDotType.SignIn, Gate = nameof(IsOffered))]
public sealed class Window_SignIn : UIWindow
{
    public const int WindowId = 5200;

    [Child("Window/Close")] private readonly GameButton _btnClose = null!;
    [Child("Window/Banner/btnTips")] private readonly GameButton _btnTips = null!;
    [Child("Window/Banner")] private readonly GameButton banner = null!;
    [Child("Window/Banner/Hero")] private readonly HeroDisplayHandle hero = null!;
    [Child("Window/Banner/Chest")] private readonly SceneObject chest = null!;
    [Child("Window/Banner/Day")] private readonly Text lastDay = null!;
    [Child("Window/Banner/Name")] private readonly Text heroName = null!;
    [Child("Window/Banner/Rewards")] private readonly MissionRewards lastRewards = null!;
    [Child("Window/Banner/Line")] private readonly Text line = null!;
    [Child("Window/Days")] private readonly SignInDay[] days = null!;
    [Child("Window/Collect")] private readonly GameButton collect = null!;
    [Child("Window/Collect/Face/Text")] private readonly Text collectText = null!;

    public override bool IsFullScreen => true;

    private static SignInModel Week => SignInModel.Instance;

    private static bool IsOffered => Week.Gifts.Count > 0;

    protected override void OnInit()
    {
        _btnClose.Clicked += Close;
        _btnTips.Clicked += () => TipManager.Instance.ShowCommonTip("", GameText.Of("signIn7_3"), _btnTips.Transform.WorldPosition);
        collect.Clicked += Week.Collect;
        collect.onUnEnableClick += Week.Collect;
        banner.Clicked += () =>
        {
            if (Week.Ready?.level > days.Length) Week.Collect();
        };
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.UPDATE_DAILY_INFO, FillDailyList);
        RunTimer.Instance.AddClock(CountDown, WhileOpen);
        FillDailyList();
    }

    private void FillDailyList()
    {
        if (Week.Gifts is not [.., var last]) return;
        var reached = Week.Gifts.Count(gift => gift.state != (int)GiftState.Waiting);
        foreach (var (day, gift) in days.Zip(Week.Gifts)) day.Show(gift, isTomorrow: gift.level == reached + 1);
        FillBanner(last, last.level - reached);
        collect.SetButtonEnable(Week.Ready is not null);
        collectText.Value = GameText.Of("signin_collect");
        CountDown();
    }

    private void FillBanner(DNewPlayerGiftInfo gift, int morningsLeft)
    {
        var knight = Week.Hero;
        hero.SceneObject.Active = knight is not null;
        chest.Active = knight is null;
        if (knight is not null) hero.SetData(knight, false);
        lastDay.Value = GameText.Of("signin_day", gift.level);
        heroName.Value = knight is null ? "" : RewardLook.Of(RootType.HERO, knight.sn)?.Name ?? "";
        lastRewards.Show(gift.sn, withHeroes: false);
        lastRewards.Transform.Scale = new(lastRewards.Shown.Count > 1 ? 0.88f : 1);
        var when = (GiftState)gift.state switch
        {
            GiftState.Taken => "signin_yours",
            GiftState.Ready => "signin_today",
            _ => morningsLeft == 1 ? "signin_tomorrow" : "signin_mornings",
        };
        var aside = knight is not null && morningsLeft > 0 ? $"\n{GameText.Of("signin_polishing")}" : "";
        line.Value = GameText.Of(when, morningsLeft) + aside;
    }

    private void CountDown()
    {
        if (collect.IsButtonEnable) return;
        var seconds = Math.Max(0, Week.NextDay / 1000 - PlayerInfoModel.Instance.CurrentTimestamp);
        collectText.Value = GameText.Of("signin_next_in", TimeHelper.ToTimeText9(seconds));
    }
}
