/*
 * Draws one place of a team in one of four views and reports clicks on its parts by position.
 * initUI stores the data, lets ShowParts switch the areas on or off, and then fills those that the
 * view needs through InitHero, InitTroops and InitArtifact. The cells for hero, troop and artifact
 * are created at their first fill and reused after that. Their clicks come back to the Operate
 * methods, which call the owner's actions or, to take a hero off, change the team model directly.
 * Mark moves the light without a new fill.
 */
using static Tessaroon.Client.ShowHeroAndSoldierType;

namespace Tessaroon.Client;

/// <summary>One place of a team: a hero's card with his troop and artifact, or one of the three with its numbers.</summary>
public sealed class HeroAndSoldierItem_New : Component
{
    private const int BuffsOfDefaultTroop = 3;

    [Child("Light")] private readonly SceneObject Rect_Light = null!;
    [Child("Ground")] private readonly SceneObject Image_PropertyBg = null!;
    [Child("Bare")] private readonly SceneObject Image_NoTouch = null!;
    [Child("Empty")] private readonly GameButton GameButton_NoData = null!;
    [Child("Hero")] private readonly SceneObject Transform_Hero = null!;
    [Child("Troop")] private readonly SceneObject Transform_Troops = null!;
    [Child("Artifact")] private readonly SceneObject Transform_Artifact = null!;
    [Child("Cost")] private readonly SceneObject Rect_TeamCost = null!;
    [Child("Buffs")] private readonly SceneObject Rect_TroopProperty = null!;
    [Child("Numbers")] private readonly SceneObject Rect_ArtifactProperty = null!;
    [Child("Cost/Text")] private readonly Text Text_TeamCost = null!;
    [Child("Name")] private readonly Text Text_Name = null!;
    [Child("Numbers/Level")] private readonly Text Text_Level = null!;
    [Child("Numbers/Rank/Text")] private readonly Text Text_Rank = null!;
    [Child("Numbers/Power/Text")] private readonly Text Text_Power = null!;
    [Child("Numbers/Stars")] private readonly Transform Rect_Stars = null!;

    /// <summary>One line for each of the seven bonuses.</summary>
    [Child("Buffs")] private readonly SceneObject[] Rect_Buffs = null!;
    /// <summary>
    /// These icons and the texts below share their index with Rect_Buffs and with
    /// BuffKind.OfTroops, so the children of Buffs must stand in the order of that list.
    /// </summary>
    [Child("Buffs/*/Icon")] private readonly Image[] buffIcons = null!;
    [Child("Buffs/*/Text")] private readonly Text[] buffTexts = null!;

    private HeroItem_New? heroItem;
    private EditTeamTroopsItem? troopsItem;
    private EditTeamArtifactItem? artifactItem;
    private HeroData? heroData;
    private TroopData? troopData;
    private ArtifactData? artifactData;
    private Action<int>? OnClickHero, OnClickTroop, OnClickArtifact;
    private int position;

    private static EditTeamNewModel Teams => EditTeamNewModel.Instance;

    public static HeroAndSoldierItem_New CreateItem(SceneObject parent) =>
        CellTemplates.Add<HeroAndSoldierItem_New>(GameUINames.HeroAndSoldierItem_New, parent);

    /// <summary>The three actions get the position.</summary>
    public void initUI(
        HeroData? heroData, TroopData? troopData, ArtifactData? artifactData, Action<int>? onClickHero, Action<int>? onClickTroop,
        Action<int>? onClickArtifact, ShowHeroAndSoldierType type, int position)
    {
        this.heroData = heroData;
        this.troopData = troopData;
        this.artifactData = artifactData;
        this.position = position;
        OnClickHero = onClickHero;
        OnClickTroop = onClickTroop;
        OnClickArtifact = onClickArtifact;
        // Needs the fields set above, since it reads heroData, artifactData and position. It also
        // has to run before the return below, because an empty place still needs its other areas
        // hidden and its button shown.
        ShowParts(type);
        if (heroData is null) return;

        Text_TeamCost.Value = NumHelper.ToNumberString(heroData.TeamCost);
        // The artifact's name is also what ShowHero and Both get here, but ShowParts hides the
        // text in those two views.
        var name = type == ShowTroop ? troopData?.ConfTroops?.name : artifactData?.ConfArtifacts?.name;
        Text_Name.Value = name is null ? "" : GameText.Of(name);
        if (type is ShowHero or Both) InitHero();
        // Troops can be chosen in ShowTroop and Both. In ShowArtifact the troop is shaded and its
        // click does nothing.
        if (type != ShowHero) InitTroops(type == ShowArtifact ? OpenTroopItemType.FromEditOther : OpenTroopItemType.FromEditTeam);
        // The artifact is filled in all four views, but it can be chosen only in ShowArtifact and
        // Both. In the other two it is shaded.
        InitArtifact(type is ShowArtifact or Both ? ArtifactState.AS_EditArtifact : ArtifactState.AS_EditOther);
    }

    /// <summary>Until the next fill, lights only the one part that is being chosen.</summary>
    /// <param name="part">Null for none.</param>
    public void Mark(ShowHeroAndSoldierType? part)
    {
        Rect_Light.Active = part == ShowHero;
        heroItem?.ShowEffect(false);
        // A cell that has not been filled yet is null and is skipped. Both matches none of the
        // parts, so it puts all lights out, as null does.
        troopsItem?.SetItemBright(part == ShowTroop);
        artifactItem?.SetItemBright(part == ShowArtifact);
    }

    public void InitHero()
    {
        heroItem ??= HeroItem_New.GetHeroItem(Transform_Hero);
        heroItem.ShowsCaption = false;
        heroItem.IniUI(heroData, OpenHeroInfoType.FromEditTeam, action: OperateHero);
    }

    public void InitTroops(OpenTroopItemType openType)
    {
        if (troopData?.ConfTroops is not { } kind) return;
        troopsItem ??= EditTeamTroopsItem.GetEditTeamTroopsItem(Transform_Troops);
        troopsItem.InitUI(troopData, openType, position, OperateTroop);
        // A default troop has no list of its own: its three configured values are paired by order
        // with the first three kinds. Other troops get their bonuses from BuffsAt for their level.
        var buffs = troopData.IsDefault
            ? [.. BuffKind.OfTroops.Take(BuffsOfDefaultTroop).Zip([kind.buff1, kind.buff2, kind.buff3])]
            : troopData.BuffsAt(troopData.Level);
        foreach (var (index, buff) in BuffKind.OfTroops.Index())
        {
            var given = buffs.FindIndex(each => each.Item1 == buff);
            Rect_Buffs[index].Active = given >= 0;
            if (given < 0) continue;
            buffIcons[index].SetSprite(IconType.TroopsIcon, buff.Icon);
            buffTexts[index].SetI18N("UI_Window_EditTeamScript_16", buffs[given].Item2);
        }
    }

    public void InitArtifact(ArtifactState artifactState)
    {
        artifactItem ??= EditTeamArtifactItem.GetEditTeamArtifactItem(Transform_Artifact);
        artifactItem.SetData(artifactData, artifactState, position, OperateArtifact);
        // Without an artifact the numbers keep their old values, which is harmless because
        // ShowParts has hidden their area.
        if (artifactData is null) return;
        Text_Level.SetI18N("UI_Window_EditTeamScript_15", artifactData.Level);
        Text_Rank.Value = NumHelper.ToNumberString(artifactData.Rank);
        Text_Power.Value = NumHelper.ToNumberString(artifactData.Power);
        RewardFace.ShowStars(Rect_Stars, artifactData.ConfArtifacts?.star ?? 0);
    }

    /// <param name="hero">Null when the card's button takes him off.</param>
    public void OperateHero(HeroData? hero)
    {
        // Hero ID 0 empties the place in the team now being edited. A click on a hero who stays
        // takes the same way as one on an empty place, so the owner gets OnClickHero for both.
        if (hero is null) Teams.SetTeamHeroInfo(Teams.OperateTeamId, position, 0);
        else OnClickNoData();
    }

    /// <summary>
    /// The owner is told only the position; the troop itself is not passed on.
    /// </summary>
    public void OperateTroop(TroopData troop) => EventHelper.Do(OnClickTroop, position);

    public void OperateArtifact(ArtifactData? artifact) => EventHelper.Do(OnClickArtifact, position);

    public void OnClickNoData() => EventHelper.Do(OnClickHero, position);

    protected override void OnAwake() => GameButton_NoData.Clicked += OnClickNoData;

    private void ShowParts(ShowHeroAndSoldierType type)
    {
        var isTaken = heroData is not null;
        GameButton_NoData.SceneObject.Active = !isTaken;
        // A taken place puts out this light, and an empty one has it only if it is the place being
        // worked on. In ShowArtifact an empty place is skipped and keeps the light it had.
        if (isTaken || type != ShowArtifact) Rect_Light.Active = !isTaken && type != Both && position == Teams.OperatePosition;
        // The pattern takes in both values after "is", so this reads as taken and in either of the
        // two views; an empty place never shows the hero area.
        Transform_Hero.Active = isTaken && type is ShowHero or Both;
        Rect_TeamCost.Active = isTaken && type == ShowHero;
        Transform_Troops.Active = isTaken && type != ShowHero;
        Rect_TroopProperty.Active = isTaken && type == ShowTroop;
        Rect_ArtifactProperty.Active = isTaken && type == ShowArtifact && artifactData is not null;
        Image_NoTouch.Active = isTaken && type == ShowArtifact && artifactData is null;
        Image_PropertyBg.Active = Text_Name.SceneObject.Active = isTaken && type is ShowTroop or ShowArtifact;
        Transform_Artifact.Active = isTaken && ArtifactModel.Instance.CheckArtifactOpen();
    }
}
