namespace Tessaroon.Rows;

/// <summary>Who walks where in the city. Places are steps east and north of the City Hall, as in the city's template.</summary>
internal sealed class WalkerRows : RowSet
{
    private const int Guard = 1, Patrol = 2, Sleepwalking = 3;

    private static readonly string[] Citizens = ["Nela", "Ubo", "Tilli", "Henk", "Lia", "Grete"];

    /// <summary>Walks along the streets, each with the level of the City Hall that brings its citizen. A bridge lifts its middle.</summary>
    private static readonly (int Level, Place[] Way)[] Walks =
    [
        (1, [(0.2f, -0.8f), (2, 1), (0.3f, 2.7f)]),
        (1, [(-1.6f, 0.6f), (0, -1), (2, -3), (3, -2)]),
        (1, [(-1.2f, -2.2f), (-2, -3), (0, -5), (2, -3)]),
        (1, [(1.2f, -2.2f), (2, -3), (4, -1), (2, 1)]),
        (1, [(-0.4f, 2.6f), (-2, 1), (-1, 0)]),
        (2, [(-0.6f, -1.6f), (0, -1), (1.5f, 0.5f)]),
        (2, [(1.4f, 1.6f), (2, 1), (2.7f, 1.7f)]),
        (3, [(0, -5), (-1.5f, -6.5f)]),
        (3, [(3, 0), (5.6f, -2.6f)]),
        (4, [(2, -3), (4, -5), (2, -7)]),
        (4, [(0.5f, -5.5f), (0, -5), (1.6f, -3.4f)]),
        (5, [(-1.6f, -7.4f), (-0.3f, -8.7f), (0.3f, -8.7f), (2, -7)]),
        (5, [(-3.4f, 2.4f), (-0.4f, -0.6f)]),
        (6, [(5.6f, -3.4f), (4, -5), (3, -4)]),
        (6, [(2.4f, -2.6f), (4, -1), (5, -2)]),
        (7, [(4, -5), (4.7f, -5.7f), (5, -5.8f), (5.3f, -6.3f), (6, -7), (7.4f, -8.4f)]),
        (7, [(4.4f, -8.6f), (6, -7)]),
        (7, [(1, -6), (2.7f, -7.7f), (3, -7.8f), (3.3f, -8.3f), (3.7f, -8.7f)]),
        (8, [(3.4f, -0.4f), (2, 1), (1, 0)]),
        (8, [(-2.8f, -3.8f), (-2, -3), (-1, -4)]),
        (9, [(-1.4f, -6.4f), (0, -5), (2, -7)]),
        (9, [(1, -8), (3.4f, -5.6f)]),
        (10, [(-1.6f, 1.4f), (-0.3f, 2.7f), (0.3f, 2.7f), (1.6f, 1.4f)]),
        (10, [(3.6f, -4.6f), (1, -2)]),
        (10, [(4.6f, -4.4f), (4, -5), (2.6f, -6.4f)]),
        (10, [(5.5f, -6.5f), (6, -7), (5, -8)]),
    ];

    /// <summary>By area: where its sign floats, and the ways of those who hold it.</summary>
    private static readonly (Place Sign, Place[][] Ways)[] Areas =
    [
        ((0, -2.4f), [[(-1, 0), (0, -1)], [(1, 0), (0.2f, -0.8f)]]),
        ((1, -2), [[(0.4f, -1.4f), (2, -3)], [(1, -4), (2, -3)], [(3, -2), (2.2f, -2.8f)]]),
        ((2, -5), [[(1.5f, -4.5f), (2.5f, -5.5f)], [(2.5f, -4.5f), (1.5f, -5.5f)], [(2.4f, -3.4f), (3.6f, -4.6f)]]),
        ((0, -7), [[(-0.5f, -6.5f), (0.5f, -7.5f)], [(0.5f, -6.5f), (-0.5f, -7.5f)], [(0.4f, -5.4f), (1.6f, -6.6f)]]),
        ((3.7f, -2.8f), [[(3.2f, -2.2f), (4, -3)], [(2.4f, -2.6f), (3.6f, -1.4f)]]),
        ((5, -8.2f), [[(4.4f, -8.6f), (5.6f, -7.4f)], [(5.2f, -8.2f), (5.9f, -8.9f)], [(4.9f, -9.9f), (4.2f, -9.2f)]]),
        ((4, 0.3f), [[(3.1f, -0.1f), (3.9f, -0.9f)], [(4.8f, -0.2f), (4.1f, -0.9f)]]),
        ((-1, -4.7f), [[(-1.8f, -5.2f), (-1, -6)], [(-0.1f, -5.1f), (-0.9f, -5.9f)]]),
        ((-1, 3.3f), [[(-1, 2), (-0.3f, 2.7f)], [(-1.9f, 2.9f), (-1.1f, 2.1f)]]),
    ];

    private int persons, pathPoints, routes, routePoints;

    protected override void Write()
    {
        foreach (var (i, (level, way)) in Walks.Index())
        {
            // Each keeps to a side of the street, so that two who meet pass each other.
            var side = i % 2 == 0 ? 0.06f : -0.06f;
            Place[] lane = [.. way.Select(at => at with { North = at.North + side })];
            AddPerson(Citizens[i % Citizens.Length], Patrol, level, 24 + i * 5 % 9, lane);
        }

        AddPerson("GreteOnGuard", Guard, 1, 0, [(-0.3f, 3.3f)], disappears: 10);
        AddPerson("AldoOnGuard", Guard, 3, 0, [(3.1f, 1.45f)]);
        AddPerson("JossOnGuard", Guard, 4, 0, [(-2.75f, -9.35f)]);
        for (var i = 0; i < 12; i++)
        {
            var east = 0.1f + i * 0.58f;
            var beyond = 5.6f + i % 3 * 0.38f;
            Place[] way = [(east, beyond - east), (east + 0.5f, beyond - east - 0.35f), (east + 1, beyond - east - 1)];
            AddPerson(SleeperName(i), Sleepwalking, 1, 11 + i % 4, way);
        }

        foreach (var (area, (sign, ways)) in Areas.Index()) AddArea(area, sign, ways);
        AddStartHeroes();
    }

    /// <summary>Group 1: the first three heroes come down the street in single file and stop before the City Hall.</summary>
    private void AddStartHeroes()
    {
        string[] heroes = ["Basko", "Pippa", "Maud"];
        for (var i = 0; i < heroes.Length; i++)
        {
            var behind = i * 0.36f;
            Place[] way = [(1.3f + behind, 0.3f + behind), (0.1f + behind, -0.9f + behind)];
            int[] points = [2 * i + 1, 2 * i + 2];
            foreach (var (sn, place) in points.Zip(way)) Add(new ConfHeroPathPoint { sn = sn, posX = (int)place.X, posY = (int)place.Y });
            Add(new ConfHeroPath { sn = i + 1, pointList = points, moveSpeed = 70 });
        }

        Add(new ConfHeroCityMove { sn = 1, heroId = heroes, heroSize = [1.4f, 1.4f, 1.4f], heroFace = [4, 4, 4], routePosDic = [1, 2, 3] });
    }

    private static string SleeperName(int number) => Sleepwalker.Ordinary[number % Sleepwalker.Ordinary.Count].Art;

    private void AddPerson(string body, int type, int level, float speed, Place[] way, int disappears = 0)
    {
        var first = pathPoints + 1;
        foreach (var place in way) Add(new ConfPathPoint { sn = ++pathPoints, posX = place.X, posY = place.Y });
        Add(new ConfPersonPath
        {
            sn = ++persons, personBody = body, personType = type, pointList = [.. Enumerable.Range(first, way.Length)],
            strongholdLv = level, disappearLv = disappears, personSize = 1, moveSpeed = speed, switchTime = [6, 16], idleTime = [2, 8],
        });
    }

    private void AddArea(int area, Place sign, Place[][] ways)
    {
        Add(new ConfBuildingZombies
        {
            sn = area, fightNumber = 1, battlePos = [(int)sign.X, (int)sign.Y], levelId = LevelIds.AreaFight(area),
            monsterId = string.Join(',', ways.Select((_, i) => SleeperName(area + i))),
            monsterSize = [.. ways.Select(_ => 1f)], monsterRoute = [.. ways.Select(AddRoute)],
        });
    }

    private int AddRoute(Place[] way)
    {
        var first = routePoints + 1;
        foreach (var place in way) Add(new ConfZombiesPos { sn = ++routePoints, posX = place.X, posY = place.Y });
        Add(new ConfZombiesPosDic { sn = ++routes, pointList = [.. Enumerable.Range(first, way.Length)], moveSpeed = 12 + routes % 3 });
        return routes;
    }

    internal readonly record struct Place(float East, float North)
    {
        public float X => East * 190 - 420;
        public float Y => North * 95 + 400;

        public static implicit operator Place((float East, float North) steps) => new(steps.East, steps.North);
    }
}
