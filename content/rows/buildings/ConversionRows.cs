using static Tessaroon.Config.BuildingIds;
using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Rows;

/// <summary>Which building can become which. The way back is always free.</summary>
internal sealed class ConversionRows : RowSet
{
    protected override void Write()
    {
        BothWays(Farm, MillFarm, level: 9, hall: 9, Iron, 13_000, seconds: 14_400);
        BothWays(IronMine, DeepMine, level: 9, hall: 9, Bread, 13_000, seconds: 14_400);
        BothWays(IronStore, IronVault, level: 9, hall: 9, Bread, 13_000, seconds: 14_400);
        BothWays(Pantry, MarketHall, level: 9, hall: 9, Iron, 13_000, seconds: 14_400);
        BothWays(House, Inn, level: 4, hall: 4, Iron, 400, seconds: 240);
        BothWays(Forge, HunterLodge, level: 5, hall: 8, Iron, 2200, seconds: 2400);
    }

    private void BothWays(int plain, int converted, int level, int hall, int resource, int cost, int seconds)
    {
        OneWay(plain, converted, rank: 1, level, hall, resource, cost, seconds);
        OneWay(converted, plain, rank: 2, level: 1, hall, resource, cost: 0, seconds: 600);
    }

    private void OneWay(int from, int to, int rank, int level, int hall, int resource, int cost, int seconds) => Add(new ConfConvertBuilding
    {
        sn = Conversion(from, to),
        buildingClass = from,
        buildingRank = rank,
        convertList = to,
        convertNeedLevel = level,
        convertNeedLevel2 = 1,
        showNeedCastlLevel = hall,
        convertResource = resource,
        convertResource2 = resource,
        convertCost = cost,
        convertCost2 = cost,
        convertTime = seconds,
        convertTime2 = seconds,
        skipCost = BuildingStep.GemsToSkip(seconds),
        skipCost2 = BuildingStep.GemsToSkip(seconds),
    });
}
