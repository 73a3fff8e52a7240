namespace Tessaroon.Client;

/// <summary>The report of the raids that others have made on the player. It comes from the pop-up queue.</summary>
[Window(WindowType.Window_EnemyRaid)]
public sealed class Window_EnemyRaidScript : UIWindow
{
    private static readonly Colour Gained = Colour.Parse("#A5F08A");

    [Child("Rect_Top/gameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Rect_Top/PlayerEnergy")] private readonly PlayerEnergyScript mPlayerEnergyScript = null!;
    [Child("Rect_Bottom/gameButton_Next")] private readonly GameButton GameButton_Next = null!;
    [Child("Rect_Bottom/cup_num")] private readonly Text medalNum = null!;
    [Child("Rect_Bottom/tip2")] private readonly Text medalTip = null!;
    [Child("scrollViewLoop_BattleLogList")] private readonly RecyclingList ListView_RaidLog = null!;

    private List<DBattleLog> dBattleLogList = [];

    protected override void OnInit()
    {
        GameButton_Close.Clicked += Close;
        GameButton_Next.Clicked += Close;
        mPlayerEnergyScript.Init();
        ListView_RaidLog.Init(0, OnGetItemByIndex);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        dBattleLogList = [.. BattleLogModel.Instance.enemyRaidlogs.Values];
        ListView_RaidLog.SetCount(dBattleLogList.Count);
        ShowMedals(dBattleLogList.Sum(log => log.medalChange));
        NotificationManager.Instance.Add(ApplicationCMD.REFRESH_TOKEN, mPlayerEnergyScript.UpdateEnergy, WhileOpen);
        mPlayerEnergyScript.UpdateEnergy();
    }

    protected override void OnClose()
    {
        base.OnClose();
        MessageQueueManager.Instance.CheckMessageQueue(Id);
        Dispose();
    }

    private void ShowMedals(int change)
    {
        var amount = NumHelper.ToNumberString(change);
        medalNum.Value = change < 0 ? amount
            : CommonUtil.TextOf(change > 0 ? "raid_battle_report_desc_002" : "raid_battle_report_desc_003", amount);
        medalNum.Colour = change < 0 ? EnergyKind.ShortColour : Gained;
        medalTip.Value = CommonUtil.TextOf(change > 0 ? "raid_land_report_desc_009" : "raid_land_report_desc_008");
    }

    private RecyclingItem? OnGetItemByIndex(RecyclingList list, int index)
    {
        if (dBattleLogList.ElementAtOrDefault(index) is not { } log) return null;
        var row = list.NewItem("PvpBattleLogItem");
        row.Get<PvpBattleLogItemScript>()!.InitUI(log, PvpLogTypeFrom.RaidEnemy);
        return row;
    }
}
