namespace Tessaroon.Client;

/// <summary>A member's camp on the war map. While it is picked, the <see cref="WarTeamBoard"/> shows the team behind it.</summary>
public sealed class AllianceWarMemberItemScript : HomeScreenElement
{
    private const string Template = "Window_Alliance/AllianceWarMemberItem", CampSet = "war";
    private const int HutLevel = 25, KeepLevel = 38;
    private const float EffectSeconds = 2, LeastHealth = 12;

    /// <summary>The time that a beaten camp still sleeps stands on the edge of its pad, or above the words there.</summary>
    private const float TimeOnEdge = -38, TimeAboveName = -20, TimeAboveYou = -2;

    /// <summary>When the map is zoomed in, a smaller time can still be read, and leaves the tent in sight.</summary>
    private const float NearTimeScale = 0.7f;

    [Child(".")] private readonly Toggle Toggle_Item = null!;
    [Child("Image_Bg")] private readonly Image Image_Bg = null!;
    [Child("Image_Camp")] private readonly Image Image_Camp = null!;
    [Child("Rect_TeamEmpty")] private readonly SceneObject Rect_TeamEmpty = null!;
    [Child("Over/Signs/Image_SelfBg")] private readonly SceneObject Image_SelfBg = null!;
    [Child("Over/Signs/Rect_Searching")] private readonly SceneObject Rect_Searching = null!;
    [Child("Over/Signs/Rect_Vs")] private readonly SceneObject Rect_Vs = null!;
    [Child("Over/Signs/Rect_Vs/Text_Vs")] private readonly Text Text_Vs = null!;
    [Child("Over/Signs/Rect_Fighting")] private readonly SceneObject Rect_Fighting = null!;
    [Child("Over/Signs/Rect_Fighting/Text_Fighting")] private readonly Text Text_Fighting = null!;
    [Child("Over/Signs/Rect_Time")] private readonly SceneObject Rect_Time = null!;
    [Child("Over/Signs/Rect_Time/Text_Time")] private readonly Text Text_Time = null!;
    [Child("Over/Signs/Health")] private readonly SceneObject health = null!;
    [Child("Over/Signs/Health/Image_Hp")] private readonly Transform Image_Hp = null!;
    [Child("Over/Signs/Text_Name")] private readonly Text Text_Name = null!;
    [Child("Over/Signs/Rect_Points")] private readonly SceneObject Rect_Points = null!;
    [Child("Over/Signs/Rect_Points/Text_Points")] private readonly Text Text_Points = null!;
    [Child("Over/Signs/Rect_Effect_Explosion")] private readonly SceneObject Rect_Effect_Explosion = null!;
    [Child("Over/Signs/Rect_Effect_Revive")] private readonly SceneObject Rect_Effect_Revive = null!;

    private AllianceWarInfo m_AllianceWarInfo = null!;
    private Action? m_AttackCallback;
    private float fullHealth;

    public WarButtleInfo WarButtleInfo { get; private set; } = null!;
    public WarMemberInfo WarMemberInfo { get; private set; } = null!;
    private WarMemberStatus Status => (WarMemberStatus)WarMemberInfo.Status;

    /// <summary>One more than the number of its seat.</summary>
    public int Index { get; private set; }

    /// <summary>Where it stands on the table.</summary>
    public Vector2 Seat => Transform.Parent!.LocalPosition;

    public bool IsEnemy => WarButtleInfo.CampType == CampType.Enemy;

    /// <summary>Whether the player may go for it now.</summary>
    public bool IsOpenToAttack => IsEnemy && !WarMemberInfo.IsDeath
        && m_AllianceWarInfo is { WarStage: AllianceWarStage.BattleBegan, IsEndTime: false, Spectator: false };

    private string PadNumber => m_AllianceWarInfo.WarStage == AllianceWarStage.BattleBefore && WarMemberInfo.IsHeroLack ? "007"
        : IsEnemy ? "006"
        : WarMemberInfo.IsMySelf() ? "005"
        : "008";

    /// <summary>A tent, a hut or a keep: how far the player has come shows from afar.</summary>
    private int CampLevel => WarMemberInfo.Level switch { >= KeepLevel => 3, >= HutLevel => 2, _ => 1 };

    /// <summary>A press on a camp does not let go of the one that is picked.</summary>
    protected override bool IsDownEvent => false;

    public static AllianceWarMemberItemScript GetAllianceWarWarMemberItem(SceneObject parent)
    {
        // Seats are hidden until somebody takes them, so the cell cannot wait for its awakening.
        var cell = CellTemplates.Add<AllianceWarMemberItemScript>(Template, parent);
        cell.SceneObject.Bind(cell);
        cell.fullHealth = cell.Image_Hp.Width;
        return cell;
    }

    public void SetToggleGroup(SceneObject parent) => Toggle_Item.Group = parent.Get<ToggleGroup>();

    public void SetData(
        int seat, AllianceWarInfo war, WarButtleInfo side, WarMemberInfo member, Action<SceneObject> onSelect, Action? onAttack)
    {
        if (member.Id != WarMemberInfo?.Id)
        {
            EndExplosion();
            EndRevive();
        }

        Index = seat + 1;
        m_AllianceWarInfo = war;
        WarButtleInfo = side;
        m_AttackCallback = onAttack;
        SetClickEvent(camp =>
        {
            SoundManager.Instance.PlaySound(SoundType.MUSIC_Click);
            onSelect(camp);
        });
        SetToggleState(WarTeamItemState.None);
        SetData(member);
    }

    public void SetData(WarMemberInfo member)
    {
        WarMemberInfo = member;
        UpdateView();
    }

    /// <summary>Picking one lets go of the other of its group.</summary>
    public void SetToggleState(WarTeamItemState state)
    {
        Toggle_Item.IsOn = state == WarTeamItemState.Select;
        SetPoints();
    }

    /// <summary>From afar the names are too small to read. They stay drawn, or sixty would have to be made in one frame.</summary>
    public void ShowNames(bool value)
    {
        Text[] names = [Text_Name, Text_Vs, Text_Fighting];
        foreach (var text in names) text.Colour = text.Colour.WithAlpha(value ? 1 : 0);
        Image_SelfBg.Active = !value && WarMemberInfo.IsMySelf();
        Rect_Time.Transform.SetAnchorPositionY(value ? TimeAboveName : Image_SelfBg.Active ? TimeAboveYou : TimeOnEdge);
        Rect_Time.Transform.Scale = new(value ? NearTimeScale : 1);
    }

    [Uncalled]
    public void ShowSearching() => Rect_Searching.Active = true;

    [Uncalled]
    public void HideSearching() => Rect_Searching.Active = false;

    [Uncalled]
    public void HideFighting() => Rect_Fighting.Active = false;

    public void ShowEffectExplosion() => Play(Rect_Effect_Explosion, EndExplosion);

    public void ShowEffectRevive() => Play(Rect_Effect_Revive, EndRevive);

    public void OnAttackClick()
    {
        if (AllianceModel.Instance.WarCloseTip()) return;
        if (Target is { } rival && !rival.IsMySelf())
        {
            var isBusy = Status is WarMemberStatus.Locked or WarMemberStatus.Fought;
            TipManager.Instance.ShowErrorTip(isBusy ? "alliance_war_attack_error_001" : "alliance_war_attack_error_005");
            return;
        }

        EventHelper.Do(m_AttackCallback);
    }

    public void OnInfoClick()
    {
        if (!AllianceModel.Instance.WarCloseTip()) WindowManager.ShowWindow(WindowType.Window_AllianceWarPlayerInfo, WarMemberInfo);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (RunTimer.ClocksAreDue) SetEndTime();
    }

    private WarMemberInfo? Target => m_AllianceWarInfo.FindMember(WarMemberInfo.TargetId);

    private void UpdateView()
    {
        var team = WarMemberInfo.WarHeroInfos;
        var isAsleep = team.Count > 0 && WarMemberInfo.IsDeath;
        Text_Name.Value = WarMemberInfo.Name;
        Image_Bg.SetSprite(IconType.Alliance, $"Ui_alliance war_frame_{PadNumber}");
        Rect_TeamEmpty.Active = team.Count == 0;
        Image_Camp.SceneObject.Active = team.Count > 0;
        var camp = $"{(IsEnemy ? "Theirs" : "Ours")}{CampLevel}";
        Image_Camp.Sprite = AssetManager.Instance.LoadSpriteItem(CampSet, isAsleep ? $"{camp}Asleep" : camp);
        SetHealth(team.OfType<WarHeroInfo>().Select(hero => hero.Health).DefaultIfEmpty().Average());
        SetPoints();
        SetStatus();
        SetEndTime();
    }

    private void SetHealth(float share)
    {
        health.Active = share is > 0 and < 1;
        Image_Hp.Width = Math.Max(fullHealth * share, LeastHealth);
    }

    /// <summary>While the camp is picked, it shows the points that are left to earn.</summary>
    private void SetPoints()
    {
        var points = (int)(WarMemberInfo?.CurrentPoint ?? 0);
        Rect_Points.Active = Toggle_Item.IsOn && points > 0;
        Text_Points.Value = $"{points}";
    }

    private void SetStatus()
    {
        var isOn = m_AllianceWarInfo.WarStage == AllianceWarStage.BattleBegan;
        var rival = isOn ? Target : null;
        var isShown = isOn && rival?.IsMySelf() != true;
        Rect_Vs.Active = isShown && Status == WarMemberStatus.Locked;
        Rect_Fighting.Active = isShown && Status == WarMemberStatus.Fought;
        Text_Vs.Value = Text_Fighting.Value = rival?.Name ?? "";
        var colour = AllianceWarLogItemScript.ColourOf(rival?.AllianceCampType ?? CampType.None);
        Text_Vs.Colour = Text_Fighting.Colour = colour.WithAlpha(Text_Name.Colour.A);
    }

    private void SetEndTime()
    {
        if (WarMemberInfo is null) return;
        var left = Status == WarMemberStatus.Asleep ? WarMemberInfo.ResurgenceTime - PlayerInfoModel.Instance.CurrentTimestampMiSecond : 0;
        Rect_Time.Active = left > 0;
        if (left > 0) Text_Time.Value = TimeHelper.ToTimeText4((int)(left / 1000));
    }

    private void Play(SceneObject effect, Action end)
    {
        CancelCalls(end);
        effect.Active = false;
        effect.Active = true;
        CallLater(EffectSeconds, end);
    }

    private void EndExplosion() => Rect_Effect_Explosion.Active = false;

    private void EndRevive() => Rect_Effect_Revive.Active = false;
}
