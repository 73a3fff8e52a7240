namespace Tessaroon.Rules;

/// <summary>Who comes out of a class: the stars are drawn first, then a hero who has them, by the weight of his element.</summary>
/// <param name="teacher">Adds to the weights of stars and elements.</param>
/// <param name="elementWeights">From element 1 on.</param>
public sealed class TrainingOdds(
    ConfTrainningFormula formula, ConfHeroFunction? teacher, IReadOnlyList<int> elementWeights, IEnumerable<ConfContractHero> heroes)
{
    /// <summary>Those with smaller numbers only lend their faces to windows.</summary>
    private const int FirstHero = 10_000;

    private readonly ILookup<int, ConfContractHero> pupils = heroes.Where(hero => hero.sn >= FirstHero).ToLookup(hero => hero.star);

    private IEnumerable<int> Grades => Enumerable.Range(1, formula.starWeught.Length);

    /// <summary>From 0 to 1.</summary>
    public double OfStars(int stars) => Share(StarWeight(stars), Grades.Sum(StarWeight));

    /// <summary>From 0 to 1. Not every element has a hero of every grade, so this depends on the class too.</summary>
    public double OfElement(int element) => Grades.Sum(stars =>
        OfStars(stars) * Share(pupils[stars].Where(hero => hero.relation == element).Sum(HeroWeight), pupils[stars].Sum(HeroWeight)));

    public bool TeacherFavoursStars(int stars) => At(teacher?.starWeight, stars) > 0;

    public bool TeacherFavoursElement(int element) =>
        At(teacher?.colorWeight, element) > (teacher?.colorWeight.DefaultIfEmpty().Min() ?? 0);

    public ConfContractHero Roll(Random dice)
    {
        var stars = dice.Draw([.. Grades], StarWeight);
        return dice.Draw([.. pupils[stars]], HeroWeight);
    }

    private static int At(IReadOnlyList<int>? weights, int number) => Math.Max(0, weights?.ElementAtOrDefault(number - 1) ?? 0);

    private static double Share(int part, int whole) => whole > 0 ? (double)part / whole : 0;

    /// <summary>No teacher brings a grade that the class itself never does.</summary>
    private int StarWeight(int stars) =>
        At(formula.starWeught, stars) is > 0 and var weight && pupils.Contains(stars) ? weight + At(teacher?.starWeight, stars) : 0;

    private int HeroWeight(ConfContractHero hero) => At(elementWeights, hero.relation) + At(teacher?.colorWeight, hero.relation);
}
