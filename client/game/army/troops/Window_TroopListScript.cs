namespace Tessaroon.Client;

/// <summary>
/// All troops, those in teams first. A tap leads to a troop's level-up, which hands over its own data on the way back.
/// </summary>
[Window(WindowType.Window_TroopList, "Window_Troop/Window_TroopList")]
public sealed class Window_TroopListScript : UIWindow
{
    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/Count/Text")] private readonly Text count = null!;
    [Child("Window/Sort")] private readonly SortMenu sortMenu = null!;
    [Child("Window/List")] private readonly ScrollViewLoop grid = null!;
    [Child("Window/Empty")] private readonly SceneObject empty = null!;

    private List<TroopData> troopDatas = [];

    public override bool IsFullScreen => true;

    public static List<TroopData> Sorted(IEnumerable<TroopData> troops, TroopListSortType order) =>
    [
        .. from troop in troops
           let element = troop.ConfTroops?.relation
           orderby TroopData.TeamSort(troop), (order == TroopListSortType.Element ? element : 0) descending,
               troop.Star descending, troop.Level descending, element descending, troop.ConfTroops?.sn
           select troop,
    ];

    protected override void OnInit()
    {
        close.Clicked += Close;
        sortMenu.Offer(["army_sort_stars", "army_sort_element"], order => SortBy((TroopListSortType)order, fromTop: true));
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        TroopModel.Instance.OnUpdate += refreshUI;
        SortBy(CommonUtil.GetTroopListSortType(), fromTop: Data is not Window_TroopLevelUpScript.Param);
    }

    protected override void OnClose()
    {
        base.OnClose();
        TroopModel.Instance.OnUpdate -= refreshUI;
    }

    private void SortBy(TroopListSortType order, bool fromTop)
    {
        CommonUtil.SetTroopListSortType(order);
        sortMenu.Show((int)order);
        troopDatas = Sorted(TroopModel.Instance.All, order);
        count.Value = NumHelper.ToNumberString(troopDatas.Count);
        empty.Active = troopDatas.Count == 0;
        grid.Show<TroopData, TroopsItem_New>(
            troopDatas, TroopsItem_New.Template,
            (cell, troop) => cell.InitUI(troop, OpenTroopItemType.FromTroopsList, showTeams: true), fromTop);
    }

    /// <summary>The troop keeps its place.</summary>
    private void refreshUI(TroopData changed)
    {
        if (troopDatas.FindIndex(troop => troop.ID == changed.ID) is >= 0 and var index) troopDatas[index] = changed;
        grid.RefreshList();
    }
}
