/*
 * Writes the names, titles and cards of the heroes, plus two cards for hosts who look like
 * existing heroes. Card multiplies the HeroGrade for the stars by the factors of the class, which
 * gives the upper values, and takes Least of those for the lower ones. Names and skills are only
 * referred to by key and number; the skills themselves come from HeroSkillRows.
 */
namespace Tessaroon.Rows;

/// <summary>The heroes' cards.</summary>
internal sealed class HeroRows : RowSet
{
    /// <summary>
    /// The weakest copy of a hero has 95 percent of the best one's values, at the start and in
    /// growth.
    /// </summary>
    private static readonly HeroStats Least = new(0.95m, 0.95m, 0.95m);

    /// <summary>
    /// Factors stand in the order attack, defence, health. Charge goes to the card unchanged as the
    /// only entry of manaPool. A class without an entry makes Card throw.
    /// </summary>
    private static readonly Dictionary<int, (HeroStats Factors, int Charge)> ByClass = new()
    {
        [ClassIds.Guard] = (new(0.8m, 1.2m, 1.1m), 900),
        [ClassIds.Craft] = (new(1, 1, 1), 900),
        [ClassIds.Scout] = (new(1.25m, 0.8m, 0.95m), 800),
        [ClassIds.Care] = (new(0.85m, 1, 1.05m), 650),
        [ClassIds.Lore] = (new(1.2m, 0.85m, 0.95m), 1100),
    };

    protected override void Write()
    {
        foreach (var hero in Hero.All)
        {
            // A name is the same in both languages, so it is passed twice, while the title carries
            // its own translation.
            Text(hero.NameKey, hero.Name, hero.Name);
            Text(hero.TitleKey, hero.Title);
            Add(Card(hero.Id, hero));
        }

        // The hosts get a number of their own but keep the hero's name, title, picture and skill.
        // Their texts are already written in the loop, so only the card is added.
        Add(Card(HeroIds.InvitationHost, Hero.Of(HeroIds.Pippa)));
        Add(Card(HeroIds.ChatHost, Hero.Of(HeroIds.Rufus)));
    }

    /// <summary>
    /// The sn is separate from the hero so that a host's card can borrow another hero's data.
    /// </summary>
    private static ConfContractHero Card(int sn, Hero hero)
    {
        var grade = HeroGrade.Of(hero.Stars);
        var (factors, charge) = ByClass[hero.Class];
        var start = grade.Start * factors;
        var growth = grade.Growth * factors;
        // Taken from the uncut product, as cutting first would lose more. For 4 stars and Guard,
        // defence starts at 69 * 1.2 = 82.8, shown as 82; 95 percent of it is 78.66, shown as 78,
        // where 82 would have led to 77.
        var leastStart = start * Least;
        var leastGrowth = growth * Least;
        return new ConfContractHero
        {
            sn = sn,
            name = hero.NameKey,
            heroTitle = hero.TitleKey,
            normalIcon = hero.Art,
            specialIcon = hero.Art,
            normalBody = hero.Art,
            specialBody = hero.Art,
            normalBodySmall = hero.Art,
            specialBodySmall = hero.Art,
            cardSize = 1,
            summonCardSize = 1,
            star = hero.Stars,
            relation = hero.Element,
            heroClass = hero.Class,
            teamCost = grade.TeamCost,
            title = 1,
            level = 1,
            maxTitle = grade.Ranks,

            // Readers take the last entry as the level of a hero who is fully grown.
            titleLv = [.. Enumerable.Range(1, grade.Ranks).Select(HeroGrade.LevelCap)],
            manaPool = [charge],
            manaPoolWeight = [1],
            specialSkill = SkillIds.OfHero(hero.Id),
            skillMaxLv = HeroSkillRows.Levels,
            atkMin = (int)leastStart.Attack,
            defenceMin = (int)leastStart.Defence,
            hpMin = (int)leastStart.Health,
            atkMax = (int)start.Attack,
            defenceMax = (int)start.Defence,
            hpMax = (int)start.Health,
            atkUpLvMin = Hundredths(leastGrowth.Attack),
            defUpLvMin = Hundredths(leastGrowth.Defence),
            hpUpLvMin = Hundredths(leastGrowth.Health),
            atkUpLvMax = Hundredths(growth.Attack),
            defUpLvMax = Hundredths(growth.Defence),
            hpUpLvMax = Hundredths(growth.Health),
        };
    }

    // A hero's record holds its growth in hundredths, so the table promises no more.
    private static float Hundredths(decimal growth) => (float)decimal.Round(growth, 2, MidpointRounding.ToZero);
}
