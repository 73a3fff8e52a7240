/*
 * Shows a team place as a hero's card with his talent level, or as an empty place, and decides
 * what a tap does. IniUI keeps the hero, the two origins and the action, and showHeroInfo reads
 * them when either button is clicked, so a later IniUI also changes the tap. SetHeroDataHp builds
 * on IniUI and adds the look of a hero without health.
 */
using static Tessaroon.Client.OpenHeroInfoType;

namespace Tessaroon.Client;

/// <summary>One place of a team, with or without a hero. An own place runs the caller's action, another's shows the hero.</summary>
public sealed class RaidsHeroItemInfoScript : Component
{
    public const string Template = "Window_Raids/RaidsHeroItem";

    [Child("GameButton_HeroInfo")] private readonly GameButton GameButton_HeroInfo = null!;
    [Child("GameButton_NoData")] private readonly GameButton GameButton_NoData = null!;
    [Child("GameButton_HeroInfo/Still/Card")] private readonly HeroItem_New card = null!;
    [Child("GameButton_HeroInfo/Image_TalentLevel")] private readonly TalentCount Image_TalentLevel = null!;
    [Child("GameButton_NoData/Plus")] private readonly SceneObject plus = null!;
    [Child("GameButton_NoData/empty")] private readonly SceneObject empty = null!;
    [Child("GameButton_HeroInfo/Asleep")] private readonly SceneObject asleep = null!;

    private OpenHeroInfoType openHeroInfoType;
    private OpenHeroInfoFrom curFromType;
    private Action? onClickHero;

    [NotCopied] public HeroData? HeroData { get; private set; }

    [Uncalled]
    public static RaidsHeroItemInfoScript GetHeroItem(SceneObject parent, string template = Template) =>
        CellTemplates.Add<RaidsHeroItemInfoScript>(template, parent);

    public void IniUI(HeroData? heroData, OpenHeroInfoType type, OpenHeroInfoFrom from, Action? action = null)
    {
        // A hero without a row counts as no hero, so the code below and the taps need to test only
        // for null.
        HeroData = heroData is { HasRow: true } ? heroData : null;
        openHeroInfoType = type;
        curFromType = from;
        onClickHero = action;
        card.SceneObject.Active = GameButton_HeroInfo.SceneObject.Active = HeroData is not null;
        GameButton_NoData.SceneObject.Active = HeroData is null;
        plus.Active = from == OpenHeroInfoFrom.Own;
        empty.Active = !plus.Active;
        // Reset here because a cell may be filled again after it showed a sleeping hero.
        asleep.Active = false;
        if (HeroData is null) return;
        card.ShowsCaption = false;
        card.IniUI(HeroData, None);
        Image_TalentLevel.Show(HeroData);
    }

    /// <summary>A hero without health has lain down.</summary>
    public void SetHeroDataHp(HeroData? heroData, int curHp, OpenHeroInfoType type, OpenHeroInfoFrom from, Action? action = null)
    {
        // Must come first: it sets HeroData, which the next line reads, and clears the asleep
        // mark. With 0 health the hero sleeps, with 1 he is awake, and an empty place stays
        // unmarked.
        IniUI(heroData, type, from, action);
        asleep.Active = HeroData is not null && curHp < 1;
        if (asleep.Active) card.Darken();
    }

    public void showHeroInfo()
    {
        if (curFromType == OpenHeroInfoFrom.Own)
        {
            // Runs for an empty own place too, since both buttons lead here.
            EventHelper.Do(onClickHero);
        }
        else if (HeroData is { } hero && openHeroInfoType.IsForeign)
        {
            // Reached only with a hero and a foreign type. FromMineTeamInfo is passed on as
            // FromRaids, other types unchanged.
            HeroModel.OpenWindowHeroInfo(hero, openHeroInfoType == FromMineTeamInfo ? FromRaids : openHeroInfoType);
        }
    }

    [Uncalled]
    public void justShowHeroInfo()
    {
        if (HeroData is { } hero) HeroModel.OpenWindowHeroInfo(hero, FromHeroLevelUp);
    }

    protected override void OnAwake()
    {
        GameButton_HeroInfo.Clicked += showHeroInfo;
        GameButton_NoData.Clicked += showHeroInfo;
    }
}
