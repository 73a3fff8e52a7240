namespace Tessaroon.Client;

/// <summary>The table on which the alliance's war is fought: both sides' camps, and over them what the war stands at.</summary>
[Window(ScreenType.SCREEN_ALLIANCE_WAR, "Window_Alliance/Screen_AllianceWarMap")]
public sealed partial class Screen_AllianceWarMap : UIScreen
{
    private const string Foot = "Rect_View/Rect_Down/Content/", ChatKey = "PlayerPrefsAllianceWatChat";
    private const int ReviveSound = 3001, ExplosionSound = 3002;

    [Child("Rect_MapRoot")] private readonly Transform Rect_MapRoot = null!;
    [Child("Rect_MapRoot/Rect_MapList")] private readonly SceneObject Rect_MapList = null!;
    [Child("Rect_MapRoot/Rect_MapList/Rect_Down")] private readonly SceneObject ownSeats = null!;
    [Child("Rect_MapRoot/Rect_MapList/Rect_Up")] private readonly SceneObject enemySeats = null!;
    [Child("Rect_MapRoot/Clouds")] private readonly SceneObject clouds = null!;
    [Child("Rect_View")] private readonly WarPanel Rect_View = null!;
    [Child("Rect_View/Rect_Up/Rect_Consume/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Rect_View/Rect_Up/Rect_Consume/GameButton_Setting")] private readonly GameButton GameButton_Setting = null!;
    [Child(Foot + "Chat_Content")] private readonly SceneObject Rect_Chat = null!;
    [Child(Foot + "Team")] private readonly WarTeamBoard team = null!;
    [Child(Foot + "GameButton_Info")] private readonly GameButton GameButton_Info = null!;
    [Child(Foot + "GameButton_Find")] private readonly GameButton GameButton_Find = null!;
    [Child(Foot + "GameButton_Find/Face/Text")] private readonly Text Text_Find = null!;

    private WarCamps own = null!, enemies = null!;

    /// <summary>Whether the battle was on when the map was last drawn. It ends by the clock, before the server says so.</summary>
    private bool wasOn;

    /// <summary>The camp that the player has picked, of either side.</summary>
    private AllianceWarMemberItemScript? m_TargetMemberItem;

    /// <summary>The member whose camp that is. He may move to another seat, or leave.</summary>
    private long m_TargetMemberId;

    private static AllianceModel Model => AllianceModel.Instance;
    private static AllianceWarInfo War => Model.MyAllianceData.AllinaceWarData.AllianceWarInfo;

    private AllianceWarMemberItemScript? m_MyselfMemberItem => own.Of(PlayerModel.Instance.ID);

    [Uncalled]
    public AllianceWarMemberItemScript? GetMyWarMemberItemScript(long id) => own.Of(id);

    [Uncalled]
    public AllianceWarMemberItemScript? GetEnemyWarMemberItemScript(long id) => enemies.Of(id);

    /// <summary>Back to where the war was entered from. On the way to a fight it does nothing, or the attack would be lost.</summary>
    public override void OnBack()
    {
        if (!isFlying) Leave();
    }

    protected override void OnInit()
    {
        MakeCamera();
        own = new(ownSeats, Rect_MapList);
        enemies = new(enemySeats, Rect_MapList);
        MakeMarkers();
        GameButton_Close.Clicked += Leave;
        GameButton_Setting.Clicked += OnSettingClick;
        GameButton_Info.Clicked += () => m_TargetMemberItem?.OnInfoClick();
        GameButton_Find.Clicked += OnFindClick;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        var asked = Data as Param? ?? default;
        Model.WarBackScreenId = asked.ScreenId;
        OpenCamera();
        Listen(ApplicationCMD.AllianceWarUpdate, UpdateView);
        Listen<WarMemberInfo>(ApplicationCMD.AllianceWarGridUpdate, OnWarGridUpdate);
        Listen<long>(ApplicationCMD.AllianceWarGridHeroRevive, OnWarGridRevive);
        Listen(ApplicationCMD.AllianceWarDeleteWarGrid, UpdateView);
        Listen(ApplicationCMD.AllianceWarLockTarget, OnWarLockTarget);
        Listen<SCAttackTargetMovie>(ApplicationCMD.AllianceWarAttackTargetMovie, OnWarAttackTargetMovie);
        Listen(ApplicationCMD.ALLIANCE_LEAVE, Leave);
        Listen(ApplicationCMD.SETTING_LANGUAGE_CHANGE, UpdateView);
        RunTimer.Instance.AddUpdate(OnUpdate, WhileOpen);

        WindowManager.HideAllWindow();
        UIFaceManager.Hide();
        SoundManager.Instance.PlayMusic(SoundManager.BackgroundMusic);
        Rect_Chat.Active = Settings.GetInt(ChatKey) == 0;
        UpdateView();
        if (asked.IsBattle && enemies.Of(Model.CurAtkWarMemberInfo?.Id ?? 0) is { } fought) Pick(fought, play: false);
        OpenTipView(asked.IsBattle);
    }

    protected override void OnLaterOpen()
    {
        var frame = Rect_View.Transform;
        frame.OffsetMax = frame.OffsetMax with { Y = -SafeArea.Insets.Top };
        frame.OffsetMin = frame.OffsetMin with { Y = SafeArea.Insets.Bottom };
    }

    protected override void OnClose()
    {
        base.OnClose();
        LeaveAttack();
        LetGo();
        CloseCamera();
    }

    /// <summary>A tip on what to do now. Spectators get none, nor players who come back from a fight.</summary>
    private static void OpenTipView(bool isBattle)
    {
        var key = War switch
        {
            { Spectator: true } => null,
            { WarStage: AllianceWarStage.BattleEnd } => "alliance_war_finish_tips",
            { WarStage: AllianceWarStage.BattleBegan } when isBattle => null,
            { WarStage: AllianceWarStage.BattleBegan, IsEndTime: true } => "alliance_war_finish_tips",
            { WarStage: AllianceWarStage.BattleBegan } => "alliance_war_attack_opponents_tips",
            { WarStage: AllianceWarStage.BattleBefore } when !AllianceWarInfo.HasDefenceTeam => "alliance_war_preparation_tips",
            _ => null,
        };
        if (key is not null) TipManager.Instance.ShowErrorTip(key);
    }

    private static void Leave()
    {
        Model.LeaveWarMap();
        TipManager.HideAllTips();
        if (Model.HasLeague) Window_AllianceScript.Open(Window_AllianceScript.MenuType.War);
    }

    private void UpdateView()
    {
        wasOn = IsWarOn;
        var isHidden = War.WarStage is not (AllianceWarStage.BattleBegan or AllianceWarStage.BattleEnd);
        clouds.Active = War.WarStage == AllianceWarStage.BattleBefore;
        own.Lay(War, War.MyWarButtleInfo, Pick, onAttack: null);
        if (isHidden) enemies.Clear();
        else enemies.Lay(War, War.EnemyWarButtleInfo, Pick, BeganAttack);
        ShowNames(always: true);
        PickAgain();
        ShowTarget();
        ShowPanel();
    }

    private void ShowPanel() =>
        Rect_View.Show(War, War is { WarStage: AllianceWarStage.BattleBefore, Spectator: false } && !AllianceWarInfo.HasDefenceTeam);

    private void OnUpdate()
    {
        ShowNames();
        if (!RunTimer.ClocksAreDue) return;
        if (wasOn != IsWarOn) UpdateView();
        else Rect_View.Tick();
    }

    private void OnWarGridUpdate(WarMemberInfo member)
    {
        if (CellOf(member.Id) is not { } cell) return;
        cell.SetData(member);
        if (cell == m_TargetMemberItem) ShowTarget();
        if (member.IsMySelf()) ShowPanel();
    }

    private void OnWarGridRevive(long id)
    {
        if (CellOf(id) is not { } cell) return;
        SoundManager.Instance.PlaySound(ReviveSound);
        cell.ShowEffectRevive();
    }

    private void OnSettingClick() => TipManager.Instance.ShowAllianceWarMenuTips(
        GameButton_Setting.Transform.WorldPosition, SwitchChat, ShowRules, () => EditTeam(TeamType.AllianceBattleAtkTeam, isNew: true));

    private void SwitchChat()
    {
        Rect_Chat.Active = !Rect_Chat.Active;
        Settings.Set(ChatKey, Rect_Chat.Active ? 0 : 1);
    }

    private static void ShowRules() => WindowManager.ShowWindow(WindowType.Window_AllianceWarDescription);

    /// <summary>The screen to go back to, and whether the player comes from a fight of the war.</summary>
    public readonly record struct Param(int ScreenId, bool IsBattle);
}
