namespace Tessaroon.Client;

/// <summary>The few words with which a player asks to join. Its data is the alliance's <see cref="AllianceInfo"/>.</summary>
[Window(WindowType.Window_AllianceRequestJoin, "Window_Alliance/Window_AllianceRequestJoin", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_AllianceRequestJoinScript : AllianceSideWindow
{
    [Child("Rect_Name/IconBg")] private readonly AllianceBanner banner = null!;
    [Child("Rect_Name/Text_Name")] private readonly Text Text_Name = null!;
    [Child("Rect_Desc")] private readonly SceneObject Rect_Desc = null!;
    [Child("GameButton_Cancel")] private readonly GameButton GameButton_Cancel = null!;
    [Child("GameButton_Send")] private readonly GameButton GameButton_Send = null!;

    private CountedField words = null!;

    private AllianceInfo Alliance => (AllianceInfo)Data!;

    /// <summary>Says nothing to a player who has been let in at once.</summary>
    public static void TellThatItWaits()
    {
        if (!Model.HasLeague) TipManager.Instance.ShowErrorTip("alliance_application_tips_001");
    }

    protected override bool Takes(object data) => data is AllianceInfo;

    protected override void OnInit()
    {
        base.OnInit();
        words = new(Rect_Desc);
        words.SubmitBy(GameButton_Send);
        GameButton_Cancel.Clicked += GoBack;
        GameButton_Send.Clicked += OnSendClick;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.ALLIANCE_REQUEST_COMPLETE, OnAllianceRequestComplete);
        banner.Show(Alliance.IconBgId, Alliance.IconId);
        Text_Name.Value = ChatWords.Name(Alliance.Name);
        words.Show("", Model.AllianceDescMaxLength);
        words.TakeFocus();
    }

    private void OnSendClick() => Model.CSLeagueRequest(
        Alliance.Id, string.IsNullOrWhiteSpace(words.Value) ? GameText.Of("alliance_request_join_desc_001") : words.Value);

    private void OnAllianceRequestComplete()
    {
        GoBack();
        TellThatItWaits();
    }
}
