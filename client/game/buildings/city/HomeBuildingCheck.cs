/*
 * Decides which marks a building shows and whether a site covers its picture. ShowInfo does the
 * full work when a record is set: texts first, then the visibility of the marks, then the site.
 * Between such calls CheckMarkShow only looks at the visibility again, using the IsBusy that was
 * last shown. The object listens for a change of language until Dispose.
 */
namespace Tessaroon.Client;

/// <summary>The marks on a building: its level, the arrow that invites an upgrade, a workshop's call, and the scaffolding.</summary>
public sealed class HomeBuildingCheck
{
    internal const string CommonSite = "building_upgrade_common";

    private readonly Image buildingImage;

    [Child("Icon/Mark")] private readonly SceneObject markGo = null!;
    [Child("Icon/Mark/FunctionText")] private readonly SceneObject functionMarkGo = null!;
    [Child("Icon/Mark/FunctionText/Text")] private readonly Text functionText = null!;
    [Child("Icon/Mark/LevelImage")] private readonly Image levelImage = null!;
    [Child("Icon/Mark/LevelImage/LevelText")] private readonly Text levelText = null!;
    [Child("Icon/Mark/LevelImage/UpgradeImage")] private readonly SceneObject upgradeMarkGo = null!;
    [Child("Icon/BusyIcon")] private readonly BuildingPicture busyIconImage = null!;
    [Child("Icon/Life")] private readonly SceneObject life = null!;

    /// <summary>
    /// The text key of the workshop's call, kept so that a change of language can set it again.
    /// Empty means that the building has no call.
    /// </summary>
    private string functionDesc = "";

    public HomeBuildingCheck(SceneObject buildingGo, Image buildingImage)
    {
        this.buildingImage = buildingImage;
        // Gives the Child fields their objects, so it comes before anything that uses them.
        buildingGo.Bind(this);
        NotificationManager.Instance.Add(ApplicationCMD.SETTING_LANGUAGE_CHANGE, LanguageChange, buildingGo);
    }

    /// <summary>Whether it shows a site in place of the building.</summary>
    public bool IsBusy { get; private set; }

    public void ShowInfo(HomeBuildingData record)
    {
        // Goes first because SetMarkShow reads the functionDesc set here. IsBusy is only renewed
        // by the last call, so the second takes the state from the record.
        SetMarkInfo(record);
        SetMarkShow(record.IsBusy, record);
        SetBusyState(record);
    }

    /// <summary>For what a mark depends on besides its building: the player's iron, the builders, an open ring.</summary>
    public void CheckMarkShow(HomeBuildingData record) => SetMarkShow(IsBusy, record);

    public void SetMarkShow(bool isBusy, HomeBuildingData record)
    {
        markGo.Active = !isBusy;
        // With the whole mark hidden, the arrow and the call needn't be worked out.
        if (isBusy) return;
        // The arrow needs every condition at once. A cost of 500 is met by exactly 500, but not by
        // 499, and a record without config gets no arrow.
        upgradeMarkGo.Active = HomeModel.Instance.UpgradeObstacle(record) == Obstacle.None
            && BuildQueueModel.Instance.IsIdle
            && record.config is { } row && PlayerModel.Instance.GetTokForInt(row.upgradeResource) >= row.upgradeCost
            && !BuildingTipModel.Instance.IsInUse(record.buildingId);

        // A workshop calls while it is idle. An open ring needs the room for its own words.
        functionMarkGo.Active = functionDesc.Length > 0 && !BuildingTipModel.Instance.IsInUse(record.buildingId)
            && HomeModel.Instance.operateBuildingData is null && !GuideManager.Instance.IsForceGuide;
    }

    public void SetMarkInfo(HomeBuildingData record)
    {
        levelText.Value = record.config is null ? "?" : $"{record.level}";
        // A record without a building class fails the pattern too and gets the plain sign.
        var isConverted = record.confBuildingClass is { buildingRank: 2 };
        levelImage.SetSprite(IconType.BuildingFunction, isConverted ? "Ui_building_level_sign_bg_2" : "Ui_building_level_sign_bg");
        functionDesc = record.buildingType switch
        {
            eBuildingType.Forge or eBuildingType.HunterLodge => "building_Idle_craft",
            eBuildingType.TrainingCamp => "building_Idle_train",
            eBuildingType.College => "building_idle_learn",
            _ => "",
        };
        LanguageChange();
    }

    public void SetBusyState(HomeBuildingData record)
    {
        IsBusy = record.IsBusy;
        busyIconImage.SceneObject.Active = IsBusy;
        // Only the image is switched off, not its object: the site's picture is a child of Icon
        // and would vanish with it.
        buildingImage.Enabled = life.Active = !IsBusy;
        if (!IsBusy) return;
        busyIconImage.Show(record.buildingType switch
        {
            eBuildingType.Stronghold => "building_upgrade_castle",
            eBuildingType.Watchtower => "building_upgrade_watchtower_001",
            _ => CommonSite,
        });
    }

    public void LanguageChange()
    {
        // With an empty key the old words stay in the text, which SetMarkShow keeps hidden.
        if (functionDesc.Length > 0) functionText.SetI18N(functionDesc);
    }

    public void Dispose() => NotificationManager.Instance.Remove(ApplicationCMD.SETTING_LANGUAGE_CHANGE, LanguageChange);
}
