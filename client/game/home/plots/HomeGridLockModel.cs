namespace Tessaroon.Client;

/// <summary>Which areas of the city the level of the City Hall has opened.</summary>
public sealed class HomeGridLockModel : Singleton<HomeGridLockModel>, ISessionState
{
    public const int maxArea = 8;

    private readonly List<int> lockGridList = [];
    private readonly List<ConfBuildingDefaultSpace> openGridList = [];

    /// <summary>The number of open areas; 0 until the City Hall is known.</summary>
    public int UnlockArea { get; private set; }

    public void SetUnlockArea(int strongholdLevel)
    {
        UnlockArea = ConfStrongholdLimit.Get(strongholdLevel)?.openArea ?? UnlockArea;
        lockGridList.Clear();
        openGridList.Clear();
        foreach (var plot in ConfBuildingDefaultSpace.array.Where(plot => plot.areaId is >= 1 and <= maxArea).OrderBy(plot => plot.areaId))
        {
            if (plot.areaId > UnlockArea) lockGridList.Add(plot.sn);
            else openGridList.Add(plot);
        }

        NotificationManager.Instance.Notify(ApplicationCMD.SET_GRID_LOCK);
    }

    public int GetNextAreaStrongholdLevel(int nextArea) => ConfStrongholdLimit.array.Find(level => level.openArea == nextArea)?.sn ?? 1;

    /// <summary>The first free plot of that kind in the areas that are open and won, or 0.</summary>
    public int GetCanBuildGrid(eBuildingGrid gridType) => openGridList.Find(plot => (eBuildingGrid)plot.spaceType == gridType
        && !HomeModel.Instance.HasBuilding(plot.sn) && !IsHeld(plot))?.sn ?? 0;

    /// <summary>The area with the sign, if sleepwalkers hold a plot of that kind there or in another area that is open.</summary>
    public ConfBuildingZombies? GetHeldArea(eBuildingGrid gridType) =>
        openGridList.Exists(plot => (eBuildingGrid)plot.spaceType == gridType && IsHeld(plot))
            ? ConfBuildingZombies.Get(openGridList.Find(IsHeld)!.areaId)
            : null;

    public bool IsUnlockGrid(int gridId) => !lockGridList.Contains(gridId);

    [Uncalled]
    public new void Clear() => lockGridList.Clear();

    public void OnSessionEnded()
    {
        UnlockArea = 0;
        lockGridList.Clear();
        openGridList.Clear();
    }

    private static bool IsHeld(ConfBuildingDefaultSpace plot) => HomeGridMonsterModel.Instance.IsZombieGrid(plot.sn);
}
