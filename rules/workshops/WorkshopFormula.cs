namespace Tessaroon.Rules;

/// <summary>A recipe of a forge or a class of a camp: what its research takes, and what each unit of a batch takes.</summary>
/// <param name="Level">The level that the building needs.</param>
/// <param name="SkipCost">The gems that skip one whole unit.</param>
public sealed record WorkshopFormula(
    int Sn, int Level, Work Research, int Seconds, int SkipCost, IReadOnlyList<Portion> Resources, IReadOnlyList<Portion> Items)
{
    private const float Whole = 10_000;

    public static WorkshopFormula Of(ConfCraftFormula row) => new(
        row.sn,
        row.craftLevel,
        new(row.researchResource, row.researchCost, row.researchCostTime, row.researchSkipCost),
        Math.Max(1, row.produceCostTime),
        row.produceSkipCost,
        Pair([row.produceResource, row.produceResource2], [row.produceResourceNum, row.produceResourceNum2]),
        Pair(row.produceCostItem, row.produceCostItemNum));

    /// <param name="teacher">Makes each unit shorter and its first resource cheaper, but not the research.</param>
    public static WorkshopFormula Of(ConfTrainningFormula row, ConfHeroFunction? teacher)
    {
        var saved = (int)((teacher?.costFood ?? 0) / Whole * row.produce1ResourceNum);
        return new(
            row.sn,
            row.trainLevel,
            new(row.researchResource, row.researchCost, row.researchCostTime, row.researchSkipCost),
            UnitTime(row.produceCostTime, teacher),
            row.produceSkipCost,
            Pair([row.produce1Resource, row.produce2Resource], [row.produce1ResourceNum - saved, row.produce2ResourceNum]),
            Pair(row.produceCostItem, row.produceCostItemNum));
    }

    /// <summary>The seconds that a hero takes to train under this teacher.</summary>
    public static int UnitTime(int produceCostTime, ConfHeroFunction? teacher) =>
        Math.Max(1, produceCostTime - (teacher?.saveSecond ?? 0));

    public int GemsToFinishResearch(int secondsLeft) => BatchTime.GemsToFinish(secondsLeft, Research.Seconds, Research.SkipCost);

    public int GemsToFinishBatch(int secondsLeft) => BatchTime.GemsToFinish(secondsLeft, Seconds, SkipCost);

    /// <summary>Lists of unequal length ask for nothing.</summary>
    private static Portion[] Pair(int[] ids, int[] counts) => ids.Length == counts.Length
        ? [.. ids.Zip(counts, (id, count) => new Portion(id, count)).Where(each => each is { Id: > 0, Count: > 0 })]
        : [];
}
