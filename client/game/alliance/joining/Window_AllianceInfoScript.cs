namespace Tessaroon.Client;

/// <summary>Any alliance with its members, fetched at each opening, and the way into it.</summary>
[Window(WindowType.Window_AllianceInfo, "Window_Alliance/Window_AllianceInfo", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_AllianceInfoScript : AllianceSideWindow
{
    [Child("Rect_Info")] private readonly SceneObject Rect_Info = null!;
    [Child("Rect_Members")] private readonly SceneObject Rect_Members = null!;
    [Child("Rect_JoinButtons/JoinButton")] private readonly GameButton GameButton_Join = null!;
    [Child("Rect_JoinButtons/RequestJoinButton")] private readonly GameButton GameButton_RequestJoin = null!;
    [Child("Rect_JoinButtons/RequestJoinButton/Face/Text")] private readonly Text requestWords = null!;
    [Child("Rect_WarPoints")] private readonly SceneObject Rect_WarPoints = null!;
    [Child("Rect_WarPoints/Text")] private readonly Text Text_WarPoints = null!;
    [Child("Text_NoData")] private readonly SceneObject Rect_NoData = null!;
    [Child("Rect_Searching")] private readonly SceneObject Rect_Searching = null!;
    [Child("GameButton_Confirm")] private readonly GameButton GameButton_Confirm = null!;

    private UIInlineView[] views = [];

    private static AllianceInfo Alliance => Model.OtherAllianceInfo;

    private static bool HasMedals => PlayerModel.Instance.MedalNum >= Alliance.RequiredTrophies;

    private Param Asked => Data as Param? ?? default;

    public static void Open(int openerId, object? openerData, long allianceId) =>
        OpenFrom(openerId, openerData, WindowType.Window_AllianceInfo, new Param(allianceId));

    protected override void OnInit()
    {
        base.OnInit();
        views = [new AllianceInfoScript(Rect_Info, Id), new AllianceMemberListScript(Rect_Members, Id)];
        foreach (var view in views) view.OnInit();
        GameButton_Confirm.Clicked += GoBack;
        OnJoin(GameButton_Join, () => Model.CSLeagueRequest(Alliance.Id, ""));
        OnJoin(GameButton_RequestJoin, () => Model.CSCanRequest(Alliance.Id));
    }

    protected override void OnData()
    {
        foreach (var view in views)
        {
            view.OnData(Asked with { IsBack = true });
            if (!Asked.IsBack) view.OnOpen();
        }

        ShowParts(isWaiting: true, exists: false);
        Model.CSGetLeagueInfo(Asked.AllianceId);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.GET_ALLIANCE_INFO, OnAllianceInfo);
        Listen(ApplicationCMD.ALLIANCE_CAN_REQUEST, () => OpenFrom(Id, Data, WindowType.Window_AllianceRequestJoin, Alliance));

        // The alliance may take members only on request by now. The server then leaves a request instead.
        Listen(ApplicationCMD.ALLIANCE_REQUEST_COMPLETE, OnRequestLeft);
    }

    private static void OnJoin(GameButton button, Action ask)
    {
        button.Clicked += () =>
        {
            if (!PlayerAuthorityModel.Instance.NoAuthority(PlayerAuthority.ALLIANCE_CHANGE)) ask();
        };
        button.onUnEnableClick += () => AllianceNotificationModel.Instance.ShowErrorTip(AllianceError.Error3);
    }

    private void OnRequestLeft()
    {
        if (Model.HasLeague) return;
        Window_AllianceRequestJoinScript.TellThatItWaits();
        Model.CSGetLeagueInfo(Asked.AllianceId);
    }

    private void OnAllianceInfo()
    {
        var exists = Alliance.CurMemberNum > 0;
        if (exists && Alliance.Id != Asked.AllianceId) return;

        BlackTransitionsManager.AwaitPictures();
        ShowParts(isWaiting: false, exists);
        if (!exists) return;

        foreach (var view in views) view.OnUpdateView();
        Text_WarPoints.Value = GameText.Of("alliance_war_total_war_energy_txt", Asked.Energy);
        foreach (var button in (GameButton[])[GameButton_Join, GameButton_RequestJoin])
        {
            button.SetButtonEnable(HasMedals);
            ShaderManager.SetEffect(button.SceneObject, Alliance.IsFull ? ShaderType.ImageGray : ShaderType.None);
        }

        // It still asks the server, because a request may have been turned down by now.
        requestWords.SetI18N(Model.HasAsked(Alliance.Id) ? "alliance_asked" : "alliance_ask");
    }

    private void ShowParts(bool isWaiting, bool exists)
    {
        var isWar = Asked.AllianceInfoType == AllianceInfoType.War;
        var mayJoin = exists && !isWar && !Model.HasLeague;
        Rect_Searching.Active = isWaiting;
        Rect_NoData.Active = !isWaiting && !exists;
        Rect_Info.Active = exists;
        Rect_Members.Active = exists;
        Rect_WarPoints.Active = exists && isWar;
        GameButton_Join.SceneObject.Active = mayJoin && Alliance.Type == AllianceType.Open;
        GameButton_RequestJoin.SceneObject.Active = mayJoin && Alliance.Type != AllianceType.Open;
        GameButton_Confirm.SceneObject.Active = !isWaiting && !mayJoin && !Rect_WarPoints.Active;
    }

    /// <summary>The alliance to show, and for a war the attacks that it has left.</summary>
    /// <param name="IsBack">The player comes back from a member, and finds the list where it was.</param>
    public record struct Param(long AllianceId, AllianceInfoType AllianceInfoType = default, int Energy = 0, bool IsBack = false);
}
