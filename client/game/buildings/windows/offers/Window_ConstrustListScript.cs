namespace Tessaroon.Client;

/// <summary>The buildings that may stand on a free plot. Those that wait for a higher City Hall come last.</summary>
[Window(WindowType.Window_ConstrustList, "Window_Building/Window_ConstrustList")]
public sealed class Window_ConstrustListScript : BuildingOffers<ConfBuilding>
{
    private List<ConfBuilding> rows = [];

    private Param param => Data as Param? ?? default;

    // Chosen only here, or a City Hall that is done meanwhile would move the rows under a finger.
    protected override void OnData()
    {
        rows =
        [
            .. Home.GetConfigByGridType(param.eBuildingGrid)
                .Where(row => ConstrustListItemScript.Owned(row) < Home.GetMaxLevelBuildingMaxCount((eBuildingType)row.buildingClass))
                .OrderBy(ConstrustListItemScript.IsLocked),
        ];
        base.OnData();
    }

    protected override List<ConfBuilding> Offers() => rows;

    protected override void AddItem(SceneObject content) => ConstrustListItemScript.GetConstrustListItem(content);

    protected override void Fill(SceneObject item, ConfBuilding offer) =>
        item.Get<ConstrustListItemScript>()?.InitUI(offer, param.BuildingId);

    /// <summary>The kind of the plot, and its id.</summary>
    public record struct Param(eBuildingGrid eBuildingGrid = default, int BuildingId = 0);
}
