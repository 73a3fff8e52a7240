namespace Tessaroon.Client;

/// <summary>The watchtower's page: what it makes, what waits in it, and who has come raiding.</summary>
[Window(WindowType.Window_WatchTower, "Window_Raids/Window_WatchTower")]
public sealed partial class Window_WatchTowerScript : UIWindow
{
    private const string Tower = "Rect_Top/BuildingInfo/", Stock = "Rect_Top/CollectInfo/", LogList = "scrollViewLoop_BattleLogList";

    [Child("Rect_Top/gameButton_Close")] private readonly GameButton closeButton = null!;
    [Child(Tower + "Picture")] private readonly Image picture = null!;
    [Child(Tower + "Title")] private readonly Text title = null!;
    [Child(Tower + "Outposts")] private readonly GameButton outpostSign = null!;
    [Child(Tower + "Outposts/Count")] private readonly Text outpostCount = null!;
    [Child(Tower + "Outposts/Addition")] private readonly Text outpostBonus = null!;
    [Child(Tower + "Production/foodNum")] private readonly Text foodRate = null!;
    [Child(Tower + "Production/ironNum")] private readonly Text ironRate = null!;
    [Child(Stock + "FoodGroup")] private readonly TowerStock foodStock = null!;
    [Child(Stock + "IronGroup")] private readonly TowerStock ironStock = null!;
    [Child(Stock + "CountDown")] private readonly Text countDown = null!;
    [Child(Stock + "GameButton_Collect")] private readonly GameButton collectButton = null!;
    [Child("Rect_Top/GameButton_Raid")] private readonly GameButton raidButton = null!;
    [Child(LogList)] private readonly RecyclingList logList = null!;
    [Child(LogList + "/RaidLogEmpty")] private readonly SceneObject noLogs = null!;

    public override bool IsFullScreen => true;

    private static WatchtowerModel Model => WatchtowerModel.Instance;

    protected override void OnInit()
    {
        closeButton.Clicked += Close;
        collectButton.Clicked += () =>
        {
            HomeModel.Instance.CSCollectBuilding(Model.WatchtowerBuildingData);
            Pointer.EndRun();
        };
        raidButton.Clicked += () => Window_RaidReadyToBattleScript.OpenFrom(Id, new(OpenRaidReadyToBattleType.FromWatchTower));
        outpostSign.Clicked += () => SignTip.Show(outpostSign.Transform, "watchtower_outposts", "watchtower_outposts_tip");
        InitTotals();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        ShowTower();
        ShowStock();
        OpenTotals();
        RunTimer.Instance.AddClock(ShowStock, WhileOpen);
        Listen<HomeBuildingData>(ApplicationCMD.SET_BUILDING, OnBuildingChanged);
        Listen(BattleLogModel.Updated, () => ShowLogs(fromTop: false));
        ShowLogs(fromTop: true);
    }

    protected override void OnClose()
    {
        base.OnClose();
        ResourceHarvestManager.Instance.Clear();
        Dispose();
    }

    private static string Times(int count) => $"<color=#BBD7EE>x</color> {NumHelper.ToNumberString(count)}";

    private void OnBuildingChanged(HomeBuildingData record)
    {
        if (record != Model.WatchtowerBuildingData) return;
        ShowTower();
        ShowStock();
    }

    private void ShowTower()
    {
        var outposts = Model.CompleteOutpostsCount;
        picture.SetSprite(IconType.BuildingIcon, Model.WatchtowerBuildingData?.icon);
        title.SetI18N("watchtower_panel_desc_001", Model.WatchtowerBuildingData?.level ?? 0);
        outpostCount.Value = Times(outposts);
        outpostCount.Transform.LocalPosition = outpostCount.Transform.LocalPosition with { Y = outposts == 0 ? -80 : -42 };
        outpostBonus.SceneObject.Active = outposts > 0;
        outpostBonus.SetI18N("watchtower_panel_desc_004", GameText.Of("percent", Model.OutpostsPercent));
        foodRate.Value = Times(Model.FoodPerHour);
        ironRate.Value = Times(Model.IronPerHour);
    }

    private void ShowStock()
    {
        foodStock.Show(Model.CurrentCollectFood, Model.FoodStore);
        ironStock.Show(Model.CurrentCollectIron, Model.IronStore);
        var remaining = Model.nextCollectTime - PlayerInfoModel.Instance.CurrentTimestamp;
        countDown.SceneObject.Active = remaining > 0;
        if (remaining > 0) countDown.SetI18N("raid_land_report_desc_011", TimeHelper.ToTimeText4(remaining));
        collectButton.SetButtonEnable(remaining < 1);
    }

    private void ShowLogs(bool fromTop)
    {
        List<DBattleLog> logs = [.. BattleLogModel.Instance.logs.Values];
        noLogs.Active = logs.Count == 0;
        logList.Show<DBattleLog, PvpBattleLogItemScript>(
            logs, (row, log, _) => row.InitUI(log, PvpLogTypeFrom.WatchTower), fromTop, "PvpBattleLogItem");
        BattleLogModel.Instance.DropReport();
    }
}
