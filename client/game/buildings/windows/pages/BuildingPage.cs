using static Tessaroon.Client.BuildingWords;

namespace Tessaroon.Client;

/// <summary>The page of one building: its picture, its values and the work on it. It follows the city while it is open.</summary>
public abstract class BuildingPage : UIWindow
{
    protected const string Sheet = "Image_Bg/List/Viewport/Content/";

    [Child("Image_Bg")] private readonly Transform frame = null!;
    [Child("Image_Bg/Top/Ribbon/Title")] private readonly Text titleText = null!;
    [Child("Image_Bg/Close")] private readonly Button closeButton = null!;
    [Child("Image_Bg/List")] private readonly ScrollView list = null!;
    [Child(Sheet + "Picture/Hill/Now")] private readonly BuildingPortrait portrait = null!;
    [Child(Sheet + "Picture/Hill/Text_BuildLevel")] private readonly Text buildLevelText = null!;
    [Child(Sheet + "Text_Details")] private readonly Text detailsText = null!;
    [Child(Sheet + "Values")] private readonly SceneObject values = null!;
    [Child(Sheet + "Text_Note")] private readonly Text note = null!;
    [Child(Sheet + "Work")] private readonly SceneObject work = null!;
    [Child(Sheet + "Work/Text")] private readonly Text workName = null!;
    [Child(Sheet + "Work/Bar")] private readonly Slider workBar = null!;
    [Child(Sheet + "Work/Bar/Text")] private readonly Text workLeft = null!;
    [Child(Sheet + "Work/Hurry")] private readonly Button hurry = null!;
    [Child(Sheet + "Work/Hurry/Face/Text")] private readonly Text hurryPrice = null!;

    private (ConfBuilding Row, eBuildingState State)? shown;

    protected static HomeModel Home => HomeModel.Instance;

    protected abstract int BuildingID { get; }

    /// <summary>Null once a conversion has taken it away.</summary>
    protected HomeBuildingData? homeBuildingData => Home.GetBuildingByBId(BuildingID);

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        closeButton.Clicked += Close;
        hurry.Clicked += Hurry;
    }

    protected override void OnData()
    {
        shown = null;
        if (IsOpen) Follow();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.REFRESH_TOKEN, Follow);
        Listen(ApplicationCMD.SET_BUILDING, Follow);
        RunTimer.Instance.AddClock(Follow, WhileOpen);
        shown = null;
        Follow();
    }

    /// <summary>Fills what changes only with the building's level or state.</summary>
    protected abstract void initUI(HomeBuildingData building, ConfBuilding row);

    /// <summary>Fills what changes with time and with the player's stores.</summary>
    protected virtual void Refresh(HomeBuildingData building, ConfBuilding row)
    {
        if (!building.IsBusy) return;
        var left = building.timerEndTime - PlayerInfoModel.Instance.CurrentTimestamp;
        workBar.Value = 1 - (float)left / Math.Max(building.timerTotalTime, 1);
        workLeft.Value = Duration(left);
        hurryPrice.Value = NumHelper.ToNumberString(building.JumpCDGem);
    }

    /// <param name="next">The level whose gains are shown.</param>
    /// <param name="otherwise">The key of the line below the values, for a kind that has none of its own.</param>
    protected void ShowValues(ConfBuilding row, ConfBuilding? next, string[]? labels, string? otherwise = null)
    {
        var line = new BuildingValues(values, row, next, labels ?? []).Fill() ?? otherwise;
        note.SceneObject.Active = line is not null;
        note.Value = GameText.Of(line);
        values.Active = values.Transform.ChildCount > 0;
    }

    protected void StartMoving() => NotificationManager.Instance.Notify(ApplicationCMD.START_RELOCATE, homeBuildingData);

    private void Follow()
    {
        if (homeBuildingData is not { config: { } row } building)
        {
            Close();
            return;
        }

        if (shown != (row, building.State)) ShowAnew(building, row);
        Refresh(building, row);
    }

    private void ShowAnew(HomeBuildingData building, ConfBuilding row)
    {
        shown = (row, building.State);
        initNormal(building, row);
        initUI(building, row);

        Layout.RebuildNow(frame);
        frame.FitAround(list.Transform, list.Content!.Height);
        list.StopMovement();
        list.Content.SetAnchorPositionY(0);
    }

    private void initNormal(HomeBuildingData building, ConfBuilding row)
    {
        portrait.Show(row.buildingIcon);
        titleText.Value = building.name;
        detailsText.Value = GameText.Of(building.confBuildingClass?.buildingDetails);
        buildLevelText.Value = building.level < 1 ? "" : Level(building.level);
        work.Active = building.IsBusy;
        workName.Value = building.State switch
        {
            eBuildingState.Construct => GameText.Of("building_work_construct"),
            eBuildingState.Convert => GameText.Of("building_work_convert"),
            _ => GameText.Of("building_work_upgrade", building.level + 1),
        };
    }

    private void Hurry()
    {
        if (homeBuildingData is not { IsBusy: true } building) return;
        var data = Data;
        BuildQueueModel.Instance.JumpCDTwiceNotariz(
            building.JumpCDGem, building.buildingId, building.timerEndTime, comingBack: () => WindowManager.ShowWindow(Id, data));
    }
}
