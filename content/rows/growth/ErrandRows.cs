namespace Tessaroon.Rows;

/// <summary>Errands of four difficulties, each for ore, for handbooks and for people, and the levels that offer them.</summary>
internal sealed class ErrandRows : RowSet
{
    private const int Drops = 700_000, BookGroups = 7000, ByElement = 1, ByStars = 3;

    private static readonly (int Errands, int Exp)[] Levels = [(3, 60), (3, 150), (4, 300), (4, 600), (5, 1000)];

    private static readonly (Words Ore, Words Books, int BooksElement, Words People, int PeopleElement)[] Difficulties =
    [
        (("Sweep the Rails", "Gleise fegen"), ("Overdue Books", "Überfällige Bücher"), ElementIds.Water,
            ("Wake the Baker", "Den Bäcker wecken"), ElementIds.Fire),
        (("Return the Ladder", "Leiter zurückbringen"), ("Count the Ducks", "Enten zählen"), ElementIds.Nature,
            ("Meet the Last Bus", "Zum letzten Bus"), ElementIds.Light),
        (("The Runaway Cart", "Die entlaufene Lore"), ("Clear the Attic", "Dachboden räumen"), ElementIds.Dark,
            ("Soup for the Hills", "Suppe für die Hügel"), ElementIds.Water),
        (("The Snoring Shaft", "Schnarchen im Schacht"), ("The Other Slipper", "Der andere Pantoffel"), ElementIds.Light,
            ("Ring Every Doorbell", "Überall klingeln"), ElementIds.Nature),
    ];

    protected override void Write()
    {
        foreach (var (index, kinds) in Difficulties.Index())
        {
            var difficulty = index + 1;
            Errand(difficulty, 1, kinds.Ore, (ByStars, Math.Max(1, index)), new ConfNewDropTemplate()
                .With(RewardTypes.Resource, ResourceIds.Ore, 8 * difficulty));
            Errand(difficulty, 2, kinds.Books, (ByElement, kinds.BooksElement), new() { dropGroupId = [AnyHandbook(difficulty)] });
            Errand(difficulty, 3, kinds.People, (ByElement, kinds.PeopleElement), new() { trainee = 5 * difficulty });
        }

        foreach (var (index, (errands, exp)) in Levels.Index())
        {
            int[] offered = [.. Enumerable.Range(1, Math.Min(index + 1, Difficulties.Length))];
            Add(new ConfTaskRefresh
            {
                sn = index + 1,
                dispatchLevel = index + 1,
                higherTask = 1,
                higherLevel = [Math.Min(index + 2, Difficulties.Length)],
                higherWeight = [1],
                lowerTask = errands - 1,
                lowerLevel = offered,
                lowerWeight = [.. offered.Select(_ => 1)],
                exp = exp,
            });
        }
    }

    private int AnyHandbook(int count)
    {
        var group = BookGroups + (100 * count);
        Add(new ConfNewDropGroups { sn = group, rewardId = group });
        for (var heroClass = ClassIds.Guard; heroClass <= ClassIds.Lore; heroClass++)
        {
            Add(new ConfNewDropRewards(
                group + heroClass, group, RewardTypes.Item, ItemIds.Handbook(heroClass), bonusCountMin: count, bonusCountMax: count));
        }

        return group;
    }

    private void Errand(int difficulty, int kind, Words name, (int Type, int Value) wish, ConfNewDropTemplate reward)
    {
        var sn = (difficulty * 10) + kind;
        reward.sn = Drops + sn;
        Add(reward);
        Add(new ConfDispatchTask
        {
            sn = sn,
            name = Text($"dispatchtask_{sn}_name", name),
            level = difficulty,
            time = 900 << difficulty,
            heronum = difficulty,
            conditionsNum_01 = wish.Type,
            conditions_01 = wish.Value,
            rewardDrop = reward.sn,
            power = [1, 200 * difficulty, 400 * difficulty],
            exp = [5 * difficulty, 8 * difficulty, 12 * difficulty],
            showrank = ["C", "B", "A"],
        });
    }
}
