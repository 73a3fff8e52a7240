namespace Tessaroon.Client;

/// <summary>The report of the raids that others have made on the player. It comes from the pop-up queue.</summary>
[Window(WindowType.Window_EnemyRaid, "Window_Raids/Window_EnemyRaid")]
public sealed class Window_EnemyRaidScript : UIWindow
{
    private static readonly Colour Gained = Colour.Parse("#A5F08A");

    [Child("Rect_Top/gameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Rect_Top/PlayerEnergy")] private readonly PlayerEnergyScript mPlayerEnergyScript = null!;
    [Child("Rect_Bottom/gameButton_Next")] private readonly GameButton GameButton_Next = null!;
    [Child("Rect_Bottom/cup_num")] private readonly Text medalNum = null!;
    [Child("Rect_Bottom/tip2")] private readonly Text medalTip = null!;
    [Child("scrollViewLoop_BattleLogList")] private readonly RecyclingList ListView_RaidLog = null!;

    protected override void OnInit()
    {
        GameButton_Close.Clicked += Close;
        GameButton_Next.Clicked += Close;
        mPlayerEnergyScript.Init(this);
    }

    protected override void OnOpen()
    {
        base.OnOpen();

        // When it comes back after a look at a revenge, it shows the raids that were to be reported next.
        MessageQueueManager.Instance.RemoveMessage(MessageQueueType.PVP);
        List<DBattleLog> raids = [.. BattleLogModel.Instance.enemyRaidlogs.Values];
        ListView_RaidLog.Show<DBattleLog, PvpBattleLogItemScript>(
            raids, (row, raid, _) => row.InitUI(raid, PvpLogTypeFrom.RaidEnemy), template: "PvpBattleLogItem");
        ShowMedals(raids.Sum(raid => raid.medalChange));
        Listen(ApplicationCMD.REFRESH_TOKEN, mPlayerEnergyScript.UpdateEnergy);
        mPlayerEnergyScript.UpdateEnergy();
    }

    protected override void OnClose()
    {
        base.OnClose();
        MessageQueueManager.Instance.CheckMessageQueue(Id);
        Dispose();
    }

    [PopUp(MessageQueueType.PVP)]
    private static void ShowIfRaided()
    {
        if (BattleLogModel.Instance.enemyRaidlogs.Count > 0) WindowManager.ShowWindow(WindowType.Window_EnemyRaid);
    }

    private void ShowMedals(int change)
    {
        var amount = NumHelper.ToNumberString(change);
        medalNum.Value = change switch
        {
            < 0 => amount,
            0 => GameText.Of("raid_battle_report_desc_003", amount),
            _ => GameText.Of("raid_battle_report_desc_002", amount),
        };
        medalNum.Colour = change < 0 ? EnergyKind.ShortColour : Gained;
        medalTip.Value = GameText.Of(change > 0 ? "raid_land_report_desc_009" : "raid_land_report_desc_008");
    }
}
