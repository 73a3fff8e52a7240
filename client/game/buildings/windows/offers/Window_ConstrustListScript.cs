namespace Tessaroon.Client;

/// <summary>The buildings that may stand on a free plot. Those that wait for a higher City Hall come last.</summary>
[Window(WindowType.Window_ConstrustList)]
public sealed class Window_ConstrustListScript : BuildingOffers<ConfBuilding>
{
    private Param param => Data as Param? ?? default;

    protected override List<ConfBuilding> Offers() =>
    [
        .. Home.GetConfigByGridType(param.eBuildingGrid)
            .Where(row => ConstrustListItemScript.Owned(row) < Home.GetMaxLevelBuildingMaxCount((eBuildingType)row.buildingClass))
            .OrderBy(ConstrustListItemScript.IsLocked),
    ];

    protected override void AddItem(SceneObject content) => ConstrustListItemScript.GetConstrustListItem(content);

    protected override void Fill(SceneObject item, ConfBuilding offer) =>
        item.Get<ConstrustListItemScript>()?.InitUI(offer, param.BuildingId);

    /// <summary>The kind of the plot, and its id.</summary>
    public record struct Param(eBuildingGrid eBuildingGrid = default, int BuildingId = 0);
}
