namespace Tessaroon.Client;

/// <summary>What both hero cards share. A card keeps no choice of its own: each fill reads marks and reasons from the models.</summary>
public abstract partial class HeroCard : Component
{
    private const string Pictures = "herocard";
    private const float RankPitch = 15, RankMargin = 10;

    private static readonly Colour Dark = Colour.Parse("#5C5685");

    [Child("Frame/Rect_Effect")] protected readonly SceneObject Rect_Effect = null!;

    [Child("GameButton_HeroInfo")] private readonly GameButton GameButton_HeroInfo = null!;
    [Child("GameButton_HeroInfo/Image_HeroIcon")] private readonly Image Image_HeroIcon = null!;
    [Child("GameButton_HeroInfo/Ranks/Black")] private readonly SceneObject[] Image_BlackStar = null!;
    [Child("GameButton_HeroInfo/Ranks")] private readonly Transform blackRankTf = null!;
    [Child("GameButton_HeroInfo/Ranks/Yellow")] private readonly SceneObject[] Image_YellowStar = null!;
    [Child("GameButton_HeroInfo/Rect_New")] private readonly SceneObject Rect_New = null!;
    [Child("GameButton_HeroInfo/Image_Team")] private readonly TeamTag Image_Team = null!;
    [Child("GameButton_HeroInfo/Level")] private readonly Image levelBadge = null!;
    [Child("GameButton_HeroInfo/Level/Text")] private readonly Text Text_HeroLevel = null!;
    [Child("GameButton_HeroInfo/Caption")] private readonly SceneObject caption = null!;
    [Child("GameButton_HeroInfo/Caption/Text_HeroName")] private readonly Text Text_HeroName = null!;
    [Child("GameButton_HeroInfo/Caption/Text_PowerNums")] private readonly Text Text_PowerNums = null!;
    [Child("GameButton_HeroInfo/Image_ColorBlindness")] private readonly Image Image_ColorBlindness = null!;
    [Child("GameButton_HeroInfo/Check")] private readonly SceneObject check = null!;
    [Child("Image_NoData")] private readonly GameButton Image_NoDataBtn = null!;
    [Child("Image_NoTouch")] private readonly SceneObject Image_NoTouch = null!;
    [Child("Image_NoTouch/Sign")] private readonly Image blockSign = null!;
    [Child("Image_NoTouch/Text_NoTouch")] private readonly Text Text_NoTouch = null!;
    [Child("GameButton_Question")] private readonly GameButton GameButton_Question = null!;
    [Child("GameButton_Down")] private readonly GameButton GameButton_Down = null!;

    private bool isBound;

    /// <summary>Null for an empty place.</summary>
    public HeroData? HeroData { get; private set; }

    public OpenHeroInfoType openHeroInfoType { get; private set; }

    /// <summary>Gets the tapped hero, or null when he is taken out of a team.</summary>
    public Action<HeroData?>? ClickAciton { get; private set; }

    public Action? ClickNoDataAction { get; set; }

    /// <summary>Gets a tapped hero who cannot be chosen, for saying more than the card has room for.</summary>
    public Action<HeroData>? ClickBlockedAction { get; set; }

    public long ID => HeroData?.ID ?? 0;

    /// <summary>Name and power below the picture. Owners with little room leave them out.</summary>
    public bool ShowsCaption { get; set; } = true;

    /// <summary>Why the hero cannot be chosen; null if he can.</summary>
    public string? Reason => Image_NoTouch.Active ? Text_NoTouch.Value : null;

    public bool IsMarked => check.Active;

    /// <param name="showteam">Shows the team badge, and in some contexts blocks heroes who are needed elsewhere.</param>
    /// <param name="specialAttackSn">The rules of a special team that is being edited.</param>
    public void IniUI(
        HeroData? heroData, OpenHeroInfoType type, bool showteam = false, int limitStar = int.MaxValue, Action<HeroData?>? action = null,
        int specialAttackSn = 0, HeroUseType useType = HeroUseType.NONE)
    {
        if (!isBound) Connect();
        HeroData = heroData is { HasRow: true } ? heroData : null;
        openHeroInfoType = type;
        ClickAciton = action;
        Image_NoDataBtn.SceneObject.Active = HeroData is null;
        GameButton_HeroInfo.SceneObject.Active = HeroData is not null;
        if (HeroData is not null) Draw(HeroData, showteam);
        Apply(HeroData is null ? default : StateOf(HeroData, new(type, showteam, limitStar, specialAttackSn, useType)));
    }

    public void ShowEffect(bool isshow) => Rect_Effect.Active = check.Active = isshow;

    /// <summary>Until the next fill.</summary>
    public void Darken() => Image_HeroIcon.Colour = levelBadge.Colour = Image_ColorBlindness.Colour = Dark;

    protected virtual void Connect()
    {
        isBound = true;
        GameButton_HeroInfo.Clicked += OnClickHero;
        GameButton_HeroInfo.onUnEnableClick += () =>
        {
            if (HeroData is { } hero) EventHelper.Do(ClickBlockedAction, hero);
        };
        GameButton_Question.Clicked += ShowHeroInfo;
        GameButton_Down.Clicked += DownTeam;
        Image_NoDataBtn.Clicked += ClickNoData;
    }

    /// <summary>Frame, ground, stars and the element's sign are part of the hero's picture.</summary>
    protected virtual void Draw(HeroData hero, bool showteam)
    {
        var row = hero.ConfContract;
        var words = HeroCardWords.Instance;
        Image_HeroIcon.Sprite = words.Picture(Pictures, row.normalIcon);
        Rect_New.Active = hero.IsNew && openHeroInfoType == OpenHeroInfoType.FromHeroList;
        Text_HeroLevel.Value = words.Number(hero.HeroLevel);
        caption.Active = ShowsCaption;
        Text_HeroName.Value = words.FirstName(hero.Name);
        Text_PowerNums.Value = words.Number(hero.FightNum);
        Image_BlackStar.ShowFirst(row.maxTitle);
        Image_YellowStar.ShowFirst(hero.Rank);
        blackRankTf.Height = (row.maxTitle * RankPitch) + RankMargin;
        Image_Team.Show(showteam ? EditTeamNewModel.Instance.GetHeroInTeamList(hero.ID, isNormal: true) : null);
        words.ShowBadge(Image_ColorBlindness, row.relation);
    }

    private protected virtual HeroCardState StateOf(HeroData hero, HeroCardContext context) => HeroCardRules.StateOf(hero, context);

    private void Apply(HeroCardState state)
    {
        var isFree = state.Reason is null;
        ShowEffect(state.IsMarked);
        Image_NoTouch.Active = !isFree;
        Image_HeroIcon.Colour = levelBadge.Colour = Image_ColorBlindness.Colour = isFree ? Colour.White : Dark;
        Text_HeroLevel.SceneObject.Active = blackRankTf.SceneObject.Active = isFree;
        GameButton_Question.SceneObject.Active = state.ShowsInfo && isFree;
        GameButton_Down.SceneObject.Active = state.ShowsTakeOff;
        if (GameButton_HeroInfo.Interactable != isFree) GameButton_HeroInfo.SetButtonEnable(isFree);
        if (state.Reason is not { } reason) return;
        Text_NoTouch.Value = reason.Text;

        // The flag with the teams says it already.
        blockSign.SceneObject.Active = reason != HeroCardBlock.InTeam || !Image_Team.SceneObject.Active;
        blockSign.Sprite = HeroCardWords.Instance.Picture("icons", reason.Icon);
    }
}
