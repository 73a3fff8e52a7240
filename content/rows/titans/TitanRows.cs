namespace Tessaroon.Rows;

/// <summary>The titans with one to ten stars, their fights, and the places on the first map where they stand.</summary>
internal sealed class TitanRows : RowSet
{
    private const int HornsForAttack = 1;
    private const int ChaptersOnLand = 3;

    // One in eight, each of another element as the stars rise, and none with a single star.
    private const int Rarity = 8, RareTurn = 6;

    /// <summary>Where a giant can wade without standing in front of anything, from the first land to the last.</summary>
    private static readonly (int X, int Y)[] Places = [(-1085, -900), (1055, -521), (-1055, 39), (865, 159), (-855, 600), (1065, 480)];

    // For each land the two that are nearest.
    private static readonly int[][] PlacesByLand = [[1, 2], [2, 3], [3, 4], [5, 6]];

    protected override void Write()
    {
        foreach (var titan in Titan.All)
        {
            Text(titan.NameKey, titan.Name);
            Text(titan.DescriptionKey, titan.Description);
            for (var stars = 1; stars <= TitanIds.MostStars; stars++) WithStars(titan, stars);
        }

        foreach (var (index, (x, y)) in Places.Index()) Add(new ConfAllianceBossPos { sn = index + 1, posX = x, posY = y });

        foreach (var chapter in Chapter.OnMaps.Where(each => each.Map == 1))
        {
            Add(new ConfAllianceBossIndex { sn = chapter.Number, posGroup = PlacesByLand[(chapter.Number - 1) / ChaptersOnLand] });
        }
    }

    private void WithStars(Titan titan, int stars)
    {
        var sn = TitanIds.Of(titan.Element, stars);
        var fight = TitanIds.Fight(sn);
        var isRare = ((3 * titan.Element) + stars) % Rarity == RareTurn;
        Add(new ConfAllianceBoss
        {
            sn = sn,
            challengeOrder = isRare ? 0 : stars,
            star = stars,
            energy = HornsForAttack,
            battlefield = titan.Battlefield,
            LevelDataId = fight,
            specialDropShow = isRare ? ItemIds.Rune(titan.Element) : 0,
        });

        var monster = LevelIds.Monster(fight, 1);
        Add(new ConfLevelData { sn = fight, battleNum = 1, boss1 = monster, enemyList1 = [monster] });

        // A titan with so many stars hits like the last fight of the chapter with that number, but has far more health.
        var power = Chapter.All[stars - 1].PowerAt(LevelIds.BossStage);
        Add(new ConfMonster
        {
            sn = monster,
            name = titan.NameKey,
            des = titan.DescriptionKey,
            model = titan.Art,
            boss = 1,
            size = 100,
            star = stars,
            relation = titan.Element,
            atk = power * 3 / 10,
            defence = power * 75 / 1000,
            hp = (int)(15_000 * Math.Pow(1.7, stars - 1)),
        });
    }
}
