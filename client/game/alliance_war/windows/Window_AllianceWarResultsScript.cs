namespace Tessaroon.Client;

/// <summary>How the war has ended, the best of each side, and the player's reward. The server pays it when the player says so.</summary>
[Window(WindowType.Window_AllianceWarResults, "Window_Alliance/Window_AllianceWarResults")]
public sealed class Window_AllianceWarResultsScript : UIWindow
{
    private const int ConfirmSound = 1;

    private static readonly TextGradient Won = TextGradient.Downwards(Colour.Parse("#65E52E"), Colour.Parse("#D8FF50"));
    private static readonly Colour WonOutline = Colour.Parse("#0D2E04"), Lost = Colour.Parse("#FFF2BF");

    [Child("Rect_Content/Rect_Title/Room/Rect_Effect")] private readonly SceneObject Rect_ResultTitleEffect = null!;
    [Child("Rect_Content/Rect_Title/Text")] private readonly Text Text_ResultTitle = null!;
    [Child("Rect_Content/Rect_Contest")] private readonly WarSides sides = null!;
    [Child("Rect_Content/Rect_Players")] private readonly WarBestMember[] members = null!;
    [Child("Rect_Rewards/Scroll View")] private readonly BoxRewardScript RewardScript = null!;
    [Child("Rect_Rewards/Title")] private readonly Text Text_AwardTitle = null!;
    [Child("GameButton_Confirm")] private readonly GameButton GameButton_Confirm = null!;

    private static AllianceWarResultData Result => AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarResultData;

    public override bool IsAutoClose => false;

    public override void OnBack() => RewardScript.Leave(OnConfirmClick);

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Confirm.SetMusicIndex(ConfirmSound);
        GameButton_Confirm.Clicked += OnBack;
    }

    protected override void OnData()
    {
        ShowTitle();
        Text_AwardTitle.Value = GameText.Of((WarOutcome)Result.WinStatus switch
        {
            WarOutcome.Won => "alliance_war_victory_draw_txt",
            WarOutcome.Lost => "alliance_war_defeat_draw_txt",
            _ => "alliance_war_result_draw_txt",
        });
        if (Result.AllianceWarResultInfos is not [var left, var right, ..]) return;

        sides.Show(left.Party, right.Party);
        members[0].Show(left);
        members[1].Show(right);
    }

    protected override void OnLaterOpen() => RewardScript.Play(Result.DropInfo ?? []);

    protected override void OnClose()
    {
        base.OnClose();
        MessageQueueManager.Instance.CheckMessageQueue(Id);
    }

    [PopUp(MessageQueueType.AllianceWarResults)]
    private static void ShowQueued() => WindowManager.ShowWindow(WindowType.Window_AllianceWarResults);

    private void ShowTitle()
    {
        var isWon = Result.WinStatus == (int)WarOutcome.Won;
        Rect_ResultTitleEffect.Active = isWon;
        Text_ResultTitle.Value = GameText.Of(AllianceWarInfo.OutcomeKeyOf(Result.WinStatus));
        Text_ResultTitle.Colour = Result.WinStatus == (int)WarOutcome.Lost ? Lost : Colour.White;
        Text_ResultTitle.Gradient = isWon ? Won : null;
        Text_ResultTitle.OutlineColour = isWon ? WonOutline : Colour.Black;
    }

    private void OnConfirmClick()
    {
        // Who has been dismissed meanwhile gets the reward as a letter.
        if (AllianceModel.Instance.HasLeague) AllianceModel.Instance.CSObtainCountReward();
        Close();
    }
}
