using static Tessaroon.Config.TalentStats;

namespace Tessaroon.Rows;

/// <summary>One tree of talents for each class, and the handbooks that heroes leave when they say farewell.</summary>
internal sealed class TalentRows : RowSet
{
    private const int DoubleBooksFrom = 10;
    private const string Sword = "icon_talent_fighter";

    private static readonly (int Rank, int Books, int Goods)[] Prices =
        [(1, 2, 400), (1, 4, 1000), (2, 6, 2200), (2, 9, 4000), (3, 12, 6500), (4, 16, 9500)];

    private static readonly string[] ClassIcons = ["Shield", "Hammer", "Eye", "Heart", "Scroll"];

    private static readonly Kind[] Tree =
    [
        new(1, 0, "Heart", ("Good Breakfast", "Gutes Frühstück"), Health, 80),
        new(2, 1, Sword, ("Firm Grip", "Fester Griff"), Attack, 10),
        new(2, 2, "Shield", ("Woolly Jumper", "Dicker Pulli"), Defence, 10),
        new(3, 0, null, ("The Knack", "Der Dreh"), GiftLevel: 2),
        new(4, 1, Sword, ("Steady Hand", "Ruhige Hand"), AttackRate, 600),
        new(4, 2, "Heart", ("Long Breath", "Langer Atem"), HealthRate, 600),
        new(5, 0, null, ("Old Hand", "Alter Hase"), GiftLevel: ClassRows.GiftLevels),
        new(6, 0, Sword, ("Wide Awake", "Hellwach"), AttackRate, 1000),
    ];

    protected override void Write()
    {
        for (var heroClass = ClassIds.Guard; heroClass <= ClassIds.Lore; heroClass++)
        {
            foreach (var (index, kind) in Tree.Index())
            {
                var talent = Talent(heroClass, index + 1, kind);
                Add(talent);
                Add(Cell(heroClass, kind, talent.sn));
            }

            for (var stars = 1; stars <= 5; stars++)
            {
                var giftLevel = Tree.Where(kind => Prices[kind.Row - 1].Rank <= HeroGrade.Of(stars).Ranks).Max(kind => kind.GiftLevel);
                Add(new ConfTalentClassRelation(
                    (heroClass * 100) + stars, heroClass, stars, heroClass, maxPassiveSkillLevel: giftLevel, powerRate: 1));
            }
        }

        foreach (var stars in (int[])[4, 5])
        {
            Add(Farewell(collegeLevel: 1, stars, books: stars));
            Add(Farewell(DoubleBooksFrom, stars, books: 2 * stars));
        }
    }

    private static ConfDisenchantLoot Farewell(int collegeLevel, int stars, int books) => new(
        (collegeLevel * 10) + stars, collegeLevel, stars, books,
        requireFoodCount: 50 * stars * stars, requireIronCount: 50 * stars * stars);

    private static int CellId(int tree, Kind? kind) => kind is null ? 0 : (tree * 1000) + (kind.Row * 10) + kind.Column;

    private static ConfTalentGrid Cell(int heroClass, Kind kind, int talent)
    {
        var above = Array.FindAll(Tree, each => each.Row == kind.Row - 1);
        var (rank, books, goods) = Prices[kind.Row - 1];
        return new()
        {
            sn = CellId(heroClass, kind),
            talentGridId = heroClass,
            row = kind.Row,
            column = kind.Column,
            requirePosId1 = CellId(heroClass, above.ElementAtOrDefault(0)),
            requirePosId2 = CellId(heroClass, above.ElementAtOrDefault(1)),
            oppositeId = CellId(heroClass, Array.Find(Tree, each => each.Row == kind.Row && each != kind)),
            relatedTalentId = talent,
            reqAscention = rank,
            reqItemId = ItemIds.Handbook(heroClass),
            reqItemCount = books,
            reqResId1 = ResourceIds.Bread,
            reqResCount1 = goods,
            reqResId2 = ResourceIds.Iron,
            reqResCount2 = goods,
        };
    }

    private ConfTalent Talent(int heroClass, int number, Kind kind)
    {
        var sn = (heroClass * 100) + number;
        var plain = $"{(kind.GiftLevel > 0 ? kind.GiftLevel : kind.Value)}";
        Words amount = kind.GiftLevel == 0 && kind.Stat >= AttackRate
            ? ($"{kind.Value / 100}%", $"{kind.Value / 100} %")
            : (plain, plain);
        Words description = kind.Stat switch
        {
            Attack or AttackRate => ($"Attack rises by {amount.English}.", $"Der Angriff steigt um {amount.German}."),
            Health or HealthRate => ($"Health rises by {amount.English}.", $"Die Gesundheit steigt um {amount.German}."),
            Defence => ($"Defence rises by {amount.English}.", $"Die Abwehr steigt um {amount.German}."),
            _ when kind == Array.Find(Tree, each => each.GiftLevel > 0) =>
                ($"Wakes the gift of the class, at level {amount.English}.", $"Weckt die Gabe der Klasse, auf Stufe {amount.German}."),
            _ => ($"The gift of the class rises to level {amount.English}.", $"Die Gabe der Klasse steigt auf Stufe {amount.German}."),
        };

        // Both talents of the gift add two levels to it.
        var gain = kind.GiftLevel > 0 ? new Words("2", "2") : amount;
        return new()
        {
            sn = sn,
            name = Text($"talent_{sn}_name", kind.Name),
            description = Text($"talent_{sn}_description", description),
            description2 = Text($"talent_{sn}_description2", gain),
            icon = kind.Icon ?? ClassIcons[heroClass - 1],
            passiveSkillId = kind.GiftLevel > 0 ? SkillIds.ClassGift(heroClass) : 0,
            passiveSkillLevel = kind.GiftLevel,
            statType = kind.Stat,
            statValue = kind.Value,
            power = 10 * kind.Row,
        };
    }

    /// <param name="Icon">Null for that of the class.</param>
    private sealed record Kind(int Row, int Column, string? Icon, Words Name, int Stat = 0, int Value = 0, int GiftLevel = 0);
}
