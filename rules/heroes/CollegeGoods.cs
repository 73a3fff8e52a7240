namespace Tessaroon.Rules;

/// <summary>Bread, iron and handbooks by their item: what talents and farewells take and give.</summary>
public sealed record CollegeGoods(int Bread, int Iron, IReadOnlyDictionary<int, int> Books)
{
    public const int LeastFarewellStars = 4;

    private const int Whole = 10_000;

    /// <summary>What comes back when these cells are unlearned.</summary>
    /// <param name="share">In ten-thousandths of what they have cost.</param>
    public static CollegeGoods RefundOf(IRowSource rows, IEnumerable<int> cells, float share)
    {
        var learned = cells.Select(rows.Get<ConfTalentGrid>).OfType<ConfTalentGrid>().ToList();
        var books = learned.GroupBy(cell => cell.reqItemId)
            .ToDictionary(same => same.Key, same => Part(same.Sum(cell => cell.reqItemCount)));
        return new(Part(learned.Sum(cell => cell.reqResCount1)), Part(learned.Sum(cell => cell.reqResCount2)), books);

        int Part(int amount) => (int)((long)amount * (int)share / Whole);
    }

    /// <summary>The bread and iron that these heroes take along, and the handbooks that they leave.</summary>
    public static CollegeGoods FarewellOf(IRowSource rows, IEnumerable<ConfContractHero> heroes, int collegeLevel)
    {
        var parting = heroes.Select(hero => (Book: rows.Get<ConfClass>(hero.heroClass)?.classItemId ?? 0, Terms: TermsFor(hero))).ToList();
        var books = parting.AggregateBy(each => each.Book, 0, (sum, each) => sum + each.Terms.disenchantCount).ToDictionary();
        return new(parting.Sum(each => each.Terms.requireFoodCount), parting.Sum(each => each.Terms.requireIronCount), books);

        // A row holds from its level of the College until the next one.
        ConfDisenchantLoot TermsFor(ConfContractHero hero) => Enumerable.Range(1, collegeLevel)
            .Select(level => rows.Get<ConfDisenchantLoot>((level * 10) + hero.star)).LastOrDefault(row => row is not null) ?? new();
    }

    /// <summary>Only heroes of four stars and more write handbooks, and one who has ascended stays.</summary>
    public static bool MayLeave(ConfContractHero hero, int rank) => hero.star >= LeastFarewellStars && rank < 2;
}
