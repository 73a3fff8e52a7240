using static Tessaroon.Client.BuildingWords;

namespace Tessaroon.Client;

/// <summary>What the next level of a building brings and needs, and the ways to start it.</summary>
[Window(WindowType.Window_BuildingUpGrade, "Window_Building/Window_BuildingUpGrade", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_BuildingUpGradeScript : BuildingPage
{
    private const string Growth = Sheet + "Picture/Growth";

    [Child(Sheet + "Picture/Hill")] private readonly SceneObject hill = null!;
    [Child(Growth)] private readonly SceneObject growth = null!;
    [Child(Growth + "/Now")] private readonly BuildingPortrait pictureNow = null!;
    [Child(Growth + "/Next")] private readonly BuildingPortrait pictureNext = null!;
    [Child(Growth + "/Level/Text")] private readonly Text levelNow = null!;
    [Child(Growth + "/NextLevel/Text")] private readonly Text levelNext = null!;
    [Child(Growth + "/Move")] private readonly Button move = null!;
    [Child(Sheet + "Needs")] private readonly SceneObject needs = null!;
    [Child(Sheet + "Needs/Heading/Text")] private readonly Text needsHeading = null!;
    [Child(Sheet + "Needs/Rect_NeedMainCity")] private readonly NeedRow Rect_NeedMainCity = null!;
    [Child(Sheet + "Needs/Rect_Builder")] private readonly NeedRow builder = null!;
    [Child(Sheet + "Needs/Rect_Cost")] private readonly NeedRow cost = null!;
    [Child("Image_Bg/GameButton_OK")] private readonly Button GameButton_OK = null!;
    [Child("Image_Bg/GameButton_Finish")] private readonly GameButton finish = null!;
    [Child("Image_Bg/GameButton_Finish/Face/Price/Text")] private readonly Text finishPrice = null!;
    [Child("Image_Bg/GameButton_UpGrade")] private readonly GameButton GameButton_UpGrade = null!;
    [Child("Image_Bg/GameButton_UpGrade/Face/Price/Text")] private readonly Text Text_NeedTime = null!;

    protected override int BuildingID => (Data as Param?)?.BuildingID ?? 0;

    private static BuildQueueModel Builders => BuildQueueModel.Instance;

    /// <summary>The building whose builder is the first to be free. A hired one may leave before he is done.</summary>
    private static HomeBuildingData? FirstToFinish =>
        FirstSite(queue => queue.queueType == eBuildQueueType.Free || queue.endTime < queue.lifeTime);

    /// <summary>The building whose work gems would finish. A hired builder who leaves soon can then still begin another.</summary>
    private static HomeBuildingData? FirstToHurry => FirstSite(queue => queue.IsActive);

    public void onHandleClickUpGrade()
    {
        if (PassesHall()) Home.CSUpgradeBuilding(BuildingID);
    }

    protected override void OnInit()
    {
        base.OnInit();
        GameButton_OK.Clicked += Close;
        GameButton_UpGrade.Clicked += onHandleClickUpGrade;
        GameButton_UpGrade.onUnEnableClick += onHandleClickUpGrade;
        finish.Clicked += AskToFinish;
        finish.onUnEnableClick += () => TipManager.Instance.ShowErrorTip("building_finish_needs_tip");
        move.Clicked += StartMoving;
        Rect_NeedMainCity.Way.Clicked += MoveToBuilding;
        builder.Way.Clicked += FreeBuilder;
        cost.Way.Clicked += BuyWhatIsMissing;
    }

    protected override void initUI(HomeBuildingData building, ConfBuilding row)
    {
        var isAtTop = !Home.IsShowUpgrade(building);
        var next = isAtTop || building.State == eBuildingState.Convert ? null : ConfBuilding.Get(row.nextLevelSn);
        var canStart = next is not null && !building.IsBusy;
        ShowValues(row, next, building.confBuildingClass?.upgradeDesc, isAtTop ? "building_top_level" : null);
        hill.Active = next is null;
        growth.Active = next is not null;
        GameButton_OK.SceneObject.Active = !canStart;
        needs.Active = finish.SceneObject.Active = GameButton_UpGrade.SceneObject.Active = canStart;
        if (next is null) return;

        pictureNow.Show(row.buildingIcon);
        pictureNext.Show(next.buildingIcon);
        levelNow.Value = $"{row.level}";
        levelNext.Value = $"{next.level}";
        move.SceneObject.Active = building.IsRelocate;
        needsHeading.Value = GameText.Of("UI_Window_BuildingUpGrade_01", next.level);
        Rect_NeedMainCity.SceneObject.Active = building.buildingType != eBuildingType.Stronghold;

        var work = Work.ToGrow(row);
        cost.Icon.SetSprite(IconType.Token, IconOf(work.Resource));
        finishPrice.Value = NumHelper.ToNumberString(work.GemsToFinish(work.Seconds));
        Text_NeedTime.Value = Duration(work.Seconds);
    }

    protected override void Refresh(HomeBuildingData building, ConfBuilding row)
    {
        base.Refresh(building, row);
        if (!needs.Active) return;

        var mainCityLevelEnough = Home.UpgradeObstacle(building) != Obstacle.HallTooLow;
        var hall = GameText.Of("building_need_hall", row.holdlLevel);
        Rect_NeedMainCity.Show(mainCityLevelEnough ? hall : Lacking(hall), mainCityLevelEnough);

        var blocking = Builders.IsIdle ? null : FirstToFinish;
        var wait = Duration((blocking?.timerEndTime ?? 0) - PlayerInfoModel.Instance.CurrentTimestamp);
        builder.Show(
            Builders.IsIdle ? GameText.Of("building_need_builder") : Lacking(GameText.Of("building_need_builder_in", wait)),
            Builders.IsIdle, FirstToHurry?.JumpCDGem);

        var work = Work.ToGrow(row);
        var resource = ConfGameResource.Get(row.upgradeResource);
        var owned = PlayerModel.Instance.GetTokForInt(work.Resource);
        var tokEnough = owned >= work.Cost;
        var price = NumHelper.ToNumberString(work.Cost);
        var name = GameText.Of(resource?.name);
        var room = PlayerModel.Instance.StoreLimit(resource?.resType);
        var isStoreTooSmall = room > 0 && room < work.Cost;
        var shortage = isStoreTooSmall ? "building_need_bigger_store" : "building_need_cost_short";
        cost.Show(
            tokEnough
                ? GameText.Of("building_need_cost", price, name)
                : GameText.Of(shortage, Lacking(NumHelper.ToNumberString(owned)), price, name, NumHelper.ToNumberString(room)),
            tokEnough, isStoreTooSmall ? null : HomeModel.ShortfallPrice(resource, work.Cost));

        // What no store holds, such as ore, is offered for gems at a tap.
        GameButton_UpGrade.SetButtonEnable(tokEnough || room == 0);
        finish.SetButtonEnable(mainCityLevelEnough && Builders.IsIdle && tokEnough);
    }

    private static HomeBuildingData? FirstSite(Func<BuildQueueData, bool> counts) =>
        Enum.GetValues<eBuildQueueType>().Select(Builders.GetQueue).Where(queue => queue.IsBusy && counts(queue))
            .MinBy(queue => queue.endTime) is { } first
            ? Home.GetBuildingByBId(first.buildingId)
            : null;

    private static void MoveToBuilding()
    {
        WindowManager.HideWindow(WindowType.Window_TwiceNotarize);
        JumpManager.Instance.Jump(eJumpType.HomeBuilding, eBuildingType.Stronghold);
    }

    /// <summary>If the City Hall is too low, the player is told and offered the way there.</summary>
    private bool PassesHall()
    {
        if (homeBuildingData is not { config: { } row } building) return false;
        if (Home.UpgradeObstacle(building) != Obstacle.HallTooLow) return true;
        Window_TwiceNotarizeScript.Tell(
            GameText.Of("insufficient_castle_level_title_001"),
            GameText.Of("insufficient_castle_level_desc_001", row.holdlLevel), MoveToBuilding, "insufficient_gems_panel_btn_001");
        return false;
    }

    /// <summary>A store that is too small comes first: its line has said so, and offers the way there.</summary>
    private void BuyWhatIsMissing()
    {
        if (homeBuildingData is not { config: { } row }) return;
        var hasRoom = Window_TwiceTokenConfirmForConstrustScript.CheckStore(new(row.upgradeResource, NeedTokenNum: row.upgradeCost));
        if (hasRoom && PassesHall()) Home.OfferUpgradeForGems(BuildingID);
    }

    private void FreeBuilder()
    {
        if (!Builders.HasSecondQueue()) Builders.CheckBuildQueue(null);
        else if (FirstToHurry is { } first)
            Builders.JumpCDTwiceNotariz(first.JumpCDGem, first.buildingId, first.timerEndTime, ComingBack(), ComingBack());
    }

    private void AskToFinish()
    {
        if (homeBuildingData is not { config: { } row } building) return;
        var work = Work.ToGrow(row);
        var price = work.GemsToFinish(work.Seconds);
        if (PlayerModel.Instance.Gem < price)
        {
            Builders.GemNotEnoughTip();
            return;
        }

        WindowManager.ShowWindow(WindowType.Window_TwiceTokenConfirm1, new Window_TwiceTokenConfirm1Script.Param(
            GameText.Of("building_finish_title"), GameText.Of("building_finish_desc", building.name, row.level + 1),
            ComingBack(), () => Home.UpgradeAtOnce(building.buildingId), price));
    }

    /// <summary>The questions about gems take this window's place.</summary>
    private Action ComingBack()
    {
        var data = Data;
        return () => WindowManager.ShowWindow(WindowType.Window_BuildingUpGrade, data);
    }

    /// <summary>The building. The window goes by its id, since type and row may change while it is open.</summary>
    public record struct Param(eBuildingType eBuildingType = default, ConfBuilding? ConfBuilding = null, int BuildingID = 0);
}
