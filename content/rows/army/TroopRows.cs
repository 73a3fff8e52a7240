using static Tessaroon.Rows.ElementIds;

namespace Tessaroon.Rows;

/// <summary>One kind of troop for each element, in three grades, and how they grow.</summary>
internal sealed class TroopRows : RowSet
{
    // The places of the seven bonus columns, as troop windows read them.
    private const int Attack = 0;
    private const int Defence = 1;
    private const int Health = 2;
    private const int Healing = 3;
    private const int Critical = 4;
    private const int Mana = 5;
    private const int PassDefence = 6;

    // With more than this, a hero's first real troop would make him weaker.
    private const int DefaultBonus = 1;

    protected override void Write()
    {
        Kind(Fire, "Riders", Attack, Mana,
            ("Donkey Riders", "Eselreiterei"), ("Boar Riders", "Keilerreiterei"), ("Bear Riders", "Bärenreiterei"));
        Kind(Nature, "Archers", Attack, Critical,
            ("Slingers", "Schleudertrupp"), ("Hunters", "Jagdtrupp"), ("Sharp Eyes", "Scharfaugen"));
        Kind(Water, "Guards", Defence, Health,
            ("Pot Guard", "Topfwache"), ("Town Watch", "Stadtwache"), ("Dawn Guard", "Morgengarde"));
        Kind(Dark, "Machines", Attack, PassDefence,
            ("Melon Thrower", "Melonenwerfer"), ("Pudding Cannon", "Pudding-Kanone"), ("Steam Tank", "Dampfpanzer"));
        Kind(Light, "Healers", Healing, Health,
            ("Soup Kitchen", "Suppenküche"), ("Night Nurses", "Nachtpflege"), ("Sun Order", "Sonnenorden"));

        for (var stars = 1; stars <= TroopIds.MostStars; stars++)
        {
            for (var level = 1; level <= TopLevel(stars); level++)
            {
                Add(new ConfTroopsUpLevel
                {
                    sn = TroopIds.Level(stars, level),
                    star = stars,
                    level = level,
                    upgradeExp = level < TopLevel(stars) ? 20 * stars * level : 0,
                    supplyExp = (15 * stars) + (10 * level),
                    cardFood = (50 * stars) + (25 * level),
                });
            }
        }

        for (var lab = 0; lab <= BuildingStep.TopLevel; lab++)
        {
            Add(new ConfToopsFormula(
                sn: lab, level: lab, star1MaxLevel: lab + 2, star2MaxLevel: lab + 4, star3MaxLevel: lab + 6, star4MaxLevel: lab + 8));
        }
    }

    private static int TopLevel(int stars) => 5 + (5 * stars);

    private static ConfTroops Troop(int sn, string name, string art, int element, int stars) => new()
    {
        sn = sn,
        name = name,
        card = $"{art}{stars}",
        cardScale = 1,
        typeIcon = ElementRows.Art(element),
        bagTypeIcon = ElementRows.Art(element),
        star = stars,
        level = 1,
        relation = element,
    };

    private void Kind(int element, string art, int firstBonus, int secondBonus, params Words[] namesByStars)
    {
        Default(element, art);
        foreach (var (stars, name) in Enumerable.Range(1, TroopIds.MostStars).Zip(namesByStars))
        {
            var sn = TroopIds.Of(element, stars);
            var troop = Troop(sn, Text($"troops_{sn}_name", name), art, element, stars);
            troop.maxLevel = TopLevel(stars);
            troop.buffUpID = (element * 10) + stars;
            Add(troop);
            for (var level = 1; level <= troop.maxLevel; level++)
            {
                var percents = new int[7];
                percents[firstBonus] = (2 * stars) + (level / 2);
                percents[secondBonus] = Math.Max(1, percents[firstBonus] / 2);
                Bonus(troop, level, percents);
            }
        }
    }

    // Some readers take a default troop's bonus from its own row and others from the bonus table, so it stands in both.
    private void Default(int element, string art)
    {
        var troop = Troop(element, Text($"troops_{element}_name", "Neighbours", "Nachbarschaft"), art, element, stars: 1);
        troop.maxLevel = 1;
        troop.buffUpID = element * 10;
        troop.buff1 = troop.buff2 = troop.buff3 = DefaultBonus;
        Add(troop);
        Bonus(troop, level: 1, [DefaultBonus, DefaultBonus, DefaultBonus, 0, 0, 0, 0]);
    }

    private void Bonus(ConfTroops troop, int level, int[] percents) => Add(new ConfBuffUp(
        TroopIds.Bonus(troop.buffUpID, level), troop.buffUpID, level, percents[Attack], percents[Defence], percents[Health],
        percents[Healing], percents[Critical], percents[Mana], percents[PassDefence]));
}
