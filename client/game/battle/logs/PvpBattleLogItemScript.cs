using static Tessaroon.Rules.PvpLogType;

namespace Tessaroon.Client;

/// <summary>One raid in a list: who it was, what it brought or cost, and a way to pay it back. A tap shows the other player.</summary>
public sealed class PvpBattleLogItemScript : Component
{
    private const int LongName = 20;

    private static readonly Colour Won = Colour.Parse("#2F8A2B"), Lost = Colour.Parse("#C93A28");

    [Child(".")] private readonly GameButton row = null!;
    [Child("name")] private readonly Text playerNameText = null!;
    [Child("alliance")] private readonly Text playerAllianceText = null!;
    [Child("result/Text")] private readonly Text resultText = null!;
    [Child("win_bg")] private readonly SceneObject winImg = null!;
    [Child("lose_bg")] private readonly SceneObject loseImg = null!;
    [Child("Amounts/Rect_Cup/num")] private readonly Text medalText = null!;
    [Child("Amounts/Rect_Food/num")] private readonly Text foodText = null!;
    [Child("Amounts/Rect_Iron/num")] private readonly Text ironText = null!;
    [Child("result/time")] private readonly Text timeText = null!;
    [Child("gameButton_Revenge")] private readonly GameButton revengeBtn = null!;
    [Child("icon_bg")] private readonly PlayerHead head = null!;
    [Child("icon_bg/medalLv")] private readonly Image medalImg = null!;

    private DBattleLog shown = new();

    public PvpLogTypeFrom pvpLogTypeFrom { get; private set; }
    public long targetId => shown.targetId;
    public bool isRobot => shown.isRobot;

    [Uncalled]
    public static PvpBattleLogItemScript GetLogItem(SceneObject parent, string template = GameUINames.PvpBattleLogItem) =>
        CellTemplates.Add<PvpBattleLogItemScript>(template, parent);

    public void InitUI(DBattleLog log, PvpLogTypeFrom from)
    {
        shown = log;
        pvpLogTypeFrom = from;
        head.Show(log.imageId, log.avatarInfo, level: 0);
        CommonUtil.SetPlayerMedalImg(medalImg, CommonUtil.CalculateMedalLv(log.targetMedal));
        playerNameText.Value = ChatWords.Name(log.targetName);
        playerNameText.FontSize = log.targetName?.Length > LongName ? 40 : 46;
        timeText.Value = TimeHelper.GetDateText3(TimeHelper.JavaLongTimeToDateTime(log.createTime));
        ShowResult();
        ShowRevenge();
    }

    protected override void OnAwake()
    {
        row.Clicked += ShowPlayer;
        revengeBtn.Clicked += Revenge;
        revengeBtn.onUnEnableClick += () => TipManager.Instance.ShowErrorTip("raid_already_paid_back");
    }

    private void ShowResult()
    {
        winImg.Active = shown.isWin;
        loseImg.Active = !shown.isWin;
        resultText.Value = GameText.Of(shown.isWin ? "raid_land_report_desc_002" : "raid_land_report_desc_001");
        resultText.Colour = medalText.Colour = foodText.Colour = ironText.Colour = shown.isWin ? Won : Lost;
        medalText.Value = ChangeText(shown.medalChange);
        foodText.Value = ChangeText(shown.foodChange);
        ironText.Value = ChangeText(shown.ironChange);
        foodText.Transform.Parent!.SceneObject.Active = shown.foodChange != 0;
        ironText.Transform.Parent!.SceneObject.Active = shown.ironChange != 0;
    }

    private string ChangeText(int change)
    {
        var amount = NumHelper.ToNumberString(change);
        if (shown.isWin) return GameText.Of("raid_battle_report_desc_002", amount);
        return change == 0 ? GameText.Of("raid_battle_report_desc_003", amount) : amount;
    }

    private void ShowRevenge()
    {
        var isOpen = shown is { isAttacker: false, isWin: false, type: (int)MATCH };
        revengeBtn.SceneObject.Active = isOpen;
        revengeBtn.SetButtonEnable(shown.revengeAmount > 0);
        playerAllianceText.SceneObject.Active = !isOpen;
        playerAllianceText.Value = GameText.Of((shown.isAttacker, (PvpLogType)shown.type) switch
        {
            (true, MATCH) => "raid_land_report_desc_003",
            (true, REVERGE) => "raid_land_report_desc_005",
            (false, MATCH) => "raid_land_report_desc_004",
            (false, REVERGE) => "raid_land_report_desc_006",
            _ => "",
        });
    }

    private void ShowPlayer() => WindowManager.ShowWindow(
        WindowType.WINDOW_PLAYERINFO, new Window_RaidPlayerInfo.Param(targetId, isRobot: isRobot));

    private void Revenge()
    {
        EngineLog.Info($"log id==========={shown.id}=====targetId========{targetId}");
        if (!WatchtowerModel.Instance.WatchtowerValid)
        {
            Window_FunctionOpenTip.AskForWatchtower("outpost_unlock_title_002", "outpost_unlock_desc_002");
            return;
        }

        var (window, from) = pvpLogTypeFrom == PvpLogTypeFrom.RaidEnemy
            ? (WindowType.Window_EnemyRaid, OpenRaidReadyToBattleType.FromRaidEnemy)
            : (WindowType.Window_WatchTower, OpenRaidReadyToBattleType.FromWatchTower);
        Window_RaidReadyToBattleScript.OpenFrom(window, new(from, shown.id));
    }
}
