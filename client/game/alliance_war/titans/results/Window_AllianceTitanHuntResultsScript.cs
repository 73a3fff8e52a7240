namespace Tessaroon.Client;

/// <summary>The end of a hunt: how it went, who was there, and the player's reward, which the server pays when this opens.</summary>
[Window(WindowType.Window_AllianceTitanHuntResults, "Window_Alliance/Window_AllianceTitanHuntResults")]
public sealed class Window_AllianceTitanHuntResultsScript : UIWindow
{
    private const int EndSound = 2003, ConfirmSound = 1;

    [Child("Rect_TitanInfo")] private readonly TitanPicture titanPicture = null!;
    [Child("HarpoonHitGroup")] private readonly SceneObject harpoonHitGroup = null!;
    [Child("Rect_Grade/Item1/Value")] private readonly Text Text_Score = null!;
    [Child("Rect_Grade/Item2/Value")] private readonly Text Text_Damage = null!;
    [Child("Rect_Grade/Item3/Scroll View")] private readonly RecyclingList topAttackers = null!;
    [Child("Rect_Rewards/Scroll View")] private readonly BoxRewardScript RewardScript = null!;
    [Child("Rect_Rewards/Title/Text")] private readonly Text Text_Award = null!;
    [Child("Rect_Rewards/Title/Image")] private readonly GameButton GameButton_Award = null!;
    [Child("GameButton_Confirm")] private readonly GameButton GameButton_Confirm = null!;

    private AllianceHarpoonHit allianceHarpoonHit = null!;

    private static AllianceTitanResult Result => AllianceModel.Instance.MyAllianceData.AllianceTitanData.AllianceTitanResult;

    private static bool IsFullWin => Result is { State: (int)TitanStatus.TuckedIn, Reason: 1 or 2 };

    public override bool IsAutoClose => false;

    public override void OnBack() => RewardScript.Leave(Close);

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        allianceHarpoonHit = new(harpoonHitGroup);
        GameButton_Confirm.SetMusicIndex(ConfirmSound);
        GameButton_Confirm.Clicked += OnBack;
        GameButton_Award.Clicked += OnAwardTipClick;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Net.Send(new CSClearBossReward(), isWait: false);
        SoundManager.Instance.PlaySound(EndSound);
    }

    protected override void OnData()
    {
        titanPicture.Show(Result.Titan, Result.State);
        Text_Score.Value = Result.ScoreRank;
        Text_Damage.Value = NumHelper.ToNumberString(Result.Damage);
        topAttackers.Show<MemberDamageInfo, AllianceTitanDamageItemScript3>(
            Result.MemberDamageInfoList, (row, attacker, index) => row.SetData(index, attacker));
        Text_Award.Value =
            $"{GameText.Of(IsFullWin ? "ui_tips_title_titan_results" : "titan_hunt_results_desc_004")} - {Result.ReducedLevel}";
        GameButton_Award.SceneObject.Active = IsFullWin || Result.State == (int)TitanStatus.GotAway;
        allianceHarpoonHit.SetActive(AllianceModel.Instance.AllianceBossShowHarpoonHit());
        allianceHarpoonHit.SetData(Result.HarpoonNumConfig, Result.HarpoonAttackNum, tipPosX: 0.5f, tipPosY: -1.4f);
    }

    protected override void OnLaterOpen() => RewardScript.Play(Result.DropInfo ?? []);

    protected override void OnClose()
    {
        base.OnClose();
        MessageQueueManager.Instance.CheckMessageQueue(Id);
    }

    [PopUp(MessageQueueType.AllianceTitanHuntResults)]
    private static void ShowQueued() => WindowManager.ShowWindow(WindowType.Window_AllianceTitanHuntResults);

    private void OnAwardTipClick() => TipManager.Instance.ShowBigCommonTip(
        GameText.Of("ui_tips_title_titan_results"),
        GameText.Of(IsFullWin ? "ui_tips_content_titan_results_002" : "ui_tips_content_titan_results_001"),
        GameButton_Award.Transform.WorldPosition);
}
