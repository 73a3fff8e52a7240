namespace Tessaroon.Client;

/// <summary>A member of either side: who he is, the team that defends him, and what it is worth.</summary>
[Window(WindowType.Window_AllianceWarPlayerInfo, "Window_Alliance/Window_AllianceWarPlayerInfo", Level = 2)]
public sealed class Window_AllianceWarPlayerInfoScript : WarWindow
{
    private const string Info = "Rect_Content/Rect_Info/", Team = "Rect_Content/Rect_Team/", Points = "Rect_Content/Rect_Points/";

    [Child("Window/Top/Ribbon/Title")] private readonly Text title = null!;
    [Child(Info + "Head")] private readonly PlayerHead head = null!;
    [Child(Info + "PlayerName")] private readonly Text Text_MemberName = null!;
    [Child(Info + "Medals/Text")] private readonly Text medals = null!;
    [Child(Info + "Image_OnLine")] private readonly Image Image_Online = null!;
    [Child(Info + "Text_OnLine")] private readonly Text Text_Online = null!;
    [Child(Info + "Banner")] private readonly AllianceBanner banner = null!;
    [Child(Info + "AllianceName")] private readonly Text Text_AllianceName = null!;
    [Child(Info + "Line")] private readonly SceneObject seat = null!;
    [Child(Info + "Line/MemberType")] private readonly Text Text_MemberType = null!;
    [Child(Info + "Line/JoinTime")] private readonly Text Text_JoinTime = null!;
    [Child(Team + "Text_Power")] private readonly Text Text_Power = null!;
    [Child(Team + "Rows")] private readonly AllianceWarMemberTeamItemScript2[] AllianceWarMemberTeamItems = null!;
    [Child(Team + "Text_Empty")] private readonly SceneObject Rect_TeamEmpty = null!;
    [Child("Rect_Content/Rect_Points")] private readonly SceneObject points = null!;
    [Child(Points + "Available/Text")] private readonly Text Text_AvailablePoints = null!;
    [Child(Points + "Bonus")] private readonly SceneObject bonus = null!;
    [Child(Points + "Bonus/Text")] private readonly Text Text_BonusPoints = null!;
    [Child("Text_Prompt")] private readonly SceneObject Rect_Prompt = null!;

    private WarMemberInfo Member => (WarMemberInfo)Data!;

    private bool IsTarget => Member.AllianceCampType == CampType.Enemy && War.WarStage == AllianceWarStage.BattleBegan && !War.Spectator;

    protected override bool Takes(object data) => data is WarMemberInfo;

    protected override void OnData()
    {
        UpdateView();
        Rect_Prompt.Active = false;
        if (IsTarget) Model.CSCanAttackTarget(Member.Id);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen<SCCanAttackTarget>(ApplicationCMD.AllianceWarCanAttackTarget, OnWarCanAttackTarget);
        Listen<WarMemberInfo>(ApplicationCMD.AllianceWarGridUpdate, OnGridUpdate);
        Listen(ApplicationCMD.AllianceWarUpdate, OnWarUpdate);
    }

    private void OnWarCanAttackTarget(SCCanAttackTarget answer)
    {
        if (answer.targetId == Member.Id) Rect_Prompt.Active = !answer.result;
    }

    private void OnGridUpdate(WarMemberInfo member)
    {
        if (member == Member) OnData();
    }

    /// <summary>Every attack of the war comes by here, but only a new stage brings new records of all members.</summary>
    private void OnWarUpdate()
    {
        if (War.FindMember(Member.Id) is { } latest && latest != Member) Data = latest;
    }

    private void UpdateView()
    {
        title.Value = GameText.Of(
            Member.IsMySelf() ? "alliance_war_you"
            : Member.AllianceCampType == CampType.Enemy ? "alliance_war_opponent"
            : "alliance_war_companion");
        head.Show(Member.IconId, Member.AvatarInfo, Member.Level);
        Text_MemberName.Value = Member.Name;
        medals.Value = NumHelper.ToNumberString(Member.Trophies);
        Image_Online.Sprite = Member.OnlineSprite;
        Text_Online.Value = Member.OnlineDesc;
        var side = Member.AllianceCampType == CampType.Enemy ? War.EnemyWarButtleInfo : War.MyWarButtleInfo;
        banner.Show(side.IconBgId, side.IconId);
        Text_AllianceName.Value = Member.AllianceName;
        seat.Active = !Member.LeaveLeague;
        Text_MemberType.Value = AllianceWords.Rank(Member.Type);
        Text_JoinTime.Value = GameText.Of(
            "player_info_alliance_join_desc_001", TimeHelper.GetDateText3(TimeHelper.JavaLongTimeToDateTime(Member.JoinTime)));
        Text_Power.Value = NumHelper.ToNumberString(Member.TeamPower);

        // What a camp is worth is set when the battle begins.
        points.Active = War.WarStage != AllianceWarStage.BattleBefore;
        Text_AvailablePoints.Value = GameText.Of("alliance_war_player_score_001", (int)Member.CurrentPoint);
        Text_BonusPoints.Value = GameText.Of("alliance_war_player_score_002", (int)Member.BonusPoint);
        bonus.Active = Member.BonusPoint > 0;
        Rect_TeamEmpty.Active = Member.WarHeroInfos.Count == 0;
        foreach (var (index, row) in AllianceWarMemberTeamItems.Index())
        {
            var hero = Member.WarHeroInfos.ElementAtOrDefault(index);
            row.SceneObject.Active = hero is not null;
            row.SetData(hero);
        }
    }
}
