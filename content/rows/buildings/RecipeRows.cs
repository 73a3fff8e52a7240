using static Tessaroon.Config.ItemIds;

namespace Tessaroon.Rows;

/// <summary>What the Forge and the Hunter Lodge make.</summary>
internal sealed class RecipeRows : RowSet
{
    private const int FirstLodgeRecipe = 101;

    protected override void Write()
    {
        Recipe(1, level: 1, SmallSip, price: 40, seconds: 60, (Timber(1), 1), (Cloth(1), 1));
        foreach (var element in ElementIds.All)
        {
            Recipe(1 + element, level: (element + 1) / 2, Rune(element), price: 400, seconds: 900, (Crystal(1), 3));
        }

        Recipe(7, level: 3, BigSip, price: 200, seconds: 300, (Timber(2), 1), (Cloth(2), 1));
        Recipe(8, level: 4, MoonTea, price: 400, seconds: 900, (Leather(1), 2));
        Recipe(9, level: 5, Coffee, price: 2000, seconds: 28_800);
        Recipe(10, level: 7, HeartSyrup, price: 1500, seconds: 1800, (Leather(2), 2));
        Recipe(11, level: 8, BreadClock, price: 1000, seconds: 3600, (Gear(2), 2));
        Recipe(12, level: 10, Sunrise, price: 4000, seconds: 3600, (Leather(3), 2));
        Recipe(FirstLodgeRecipe, level: 1, DrowsyDart, price: 60, seconds: 1800, (Timber(1), 2));
        Recipe(102, level: 4, SleepyDart, price: 150, seconds: 1800, (Timber(2), 2), (DrowsyDart, 3));
        Recipe(103, level: 8, GoodNightDart, price: 400, seconds: 1800, (Timber(3), 2), (SleepyDart, 3));
    }

    private void Recipe(int sn, int level, int product, int price, int seconds, params (int Item, int Count)[] materials)
    {
        const int UnitsForResearch = 5;
        var resource = product == Coffee ? ResourceIds.Bread : ResourceIds.Iron;
        Add(new ConfCraftFormula
        {
            sn = sn,
            buildingClass = sn < FirstLodgeRecipe ? BuildingIds.Forge : BuildingIds.HunterLodge,
            craftLevel = level,
            craftItem = product,
            craftDesc = ItemSet.DescriptionKey(product),
            researchResource = resource,
            researchCost = UnitsForResearch * price,
            researchCostTime = Math.Min(1800, UnitsForResearch * seconds),
            researchSkipCost = 5,
            produceResource = resource,
            produceResourceNum = price,
            produceCostItem = [.. materials.Select(material => material.Item)],
            produceCostItemNum = [.. materials.Select(material => material.Count)],
            produceCostTime = seconds,
            produceSkipCost = (seconds / 300) + 1,
        });
    }
}
