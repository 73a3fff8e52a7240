using static Tessaroon.Config.PlotKinds;

namespace Tessaroon.Rows;

/// <summary>The plots and areas of the city, and what each level of the City Hall opens.</summary>
internal sealed class CityRows : RowSet
{
    public const int LastArea = 8;

    /// <summary>
    /// Numbered on from 1001 in this order. Cities know their plots by number, so more of them go to the end, whatever their area:
    /// <c>(3, [Resource])</c>.
    /// </summary>
    private static readonly (int Area, int[] Kinds)[] Plots =
    [
        (1, [Hall, Watchtower, Storage, Resource, Resource, Storage, Storage, Other, Resource, Other, Storage, Resource]),
        (2, [Resource, Resource, Other]),
        (3, [Storage, Storage, Other]),
        (4, [Storage, Other]),
        (5, [Resource, Resource, Other]),
        (6, [Other]),
        (7, [Storage]),
        (8, [Other]),
    ];

    protected override void Write()
    {
        Text("build_ground_unlock_001", "City Hall {0}", "Rathaus {0}");
        var plot = PlotIds.CityHall;
        foreach (var (area, kinds) in Plots)
        {
            foreach (var kind in kinds) Add(new ConfBuildingDefaultSpace { sn = plot++, spaceType = kind, areaId = area });
        }

        for (var freed = 0; freed <= LastArea; freed++)
        {
            Add(new ConfRailShow { sn = freed, railId = [.. Enumerable.Range(1, freed).Select(piece => $"Rail{piece}")] });
        }

        for (var hall = 1; hall <= BuildingStep.TopLevel; hall++)
        {
            Add(new ConfStrongholdLimit { sn = hall, openNum = Allowed(hall), openArea = Math.Clamp(hall - 2, 1, LastArea) });
        }

        for (var lookouts = 1; lookouts <= Chapter.All.Count(chapter => chapter.HasLookout); lookouts++)
        {
            Add(new ConfOutpostsAdd { sn = lookouts, level = lookouts, star1MaxLevel = 5 * lookouts });
        }
    }

    private static int[] Allowed(int hall)
    {
        var allowed = new int[BuildingKind.All.Max(kind => kind.Type)];
        foreach (var kind in BuildingKind.All) allowed[kind.Type - 1] = kind.HallLevels.Count(level => level <= hall);

        return allowed;
    }
}
