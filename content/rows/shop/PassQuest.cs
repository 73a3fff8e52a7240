namespace Tessaroon.Rows;

/// <summary>A quest of the season pass: so many of one of <see cref="ConditionIds"/>. No table holds them.</summary>
public sealed record PassQuest(int Id, int Condition, int Target, string Icon)
{
    private const int FirstOfTheSeason = 101;

    public static IReadOnlyList<PassQuest> All { get; } =
    [
        Make(1, ConditionIds.WinFights, 3, "Zombie", ("Night watch", "Nachtwache"), ("Win {0} fights", "Gewinne {0} Kämpfe")),
        Make(2, ConditionIds.Collect, 5, "Food", ("Bakery run", "Brötchentour"), ("Collect bread, iron or people {0} times", "Hol {0}-mal Brot, Eisen oder Leute ab")),
        Make(3, ConditionIds.FinishBuildingJobs, 1, "Hammer", ("Hammer time", "Hammerzeit"),
            ("Finish {0} building job", "Beende {0} Bauauftrag")),
        Make(4, ConditionIds.SpendEnergy, 20, "Energy", ("Morning run", "Frühsport"), ("Spend {0} energy", "Verbrauche {0} Energie")),
        Make(101, ConditionIds.WinFights, 30, "Sword", ("Bedtime", "Schlafenszeit"), ("Win {0} fights", "Gewinne {0} Kämpfe")),
        Make(102, ConditionIds.Collect, 100, "Supplies", ("Full baskets", "Volle Körbe"), ("Collect bread, iron or people {0} times", "Hol {0}-mal Brot, Eisen oder Leute ab")),
        Make(103, ConditionIds.FinishBuildingJobs, 20, "City", ("Skyline", "Hoch hinaus"),
            ("Finish {0} building jobs", "Beende {0} Bauaufträge")),
        Make(104, ConditionIds.TrainHeroes, 30, "Hero", ("New faces", "Nachwuchs"),
            ("Recruit {0} heroes at the camp", "Bilde {0} Helden aus")),
        Make(105, ConditionIds.LevelHeroesUp, 25, "Rise", ("Growth spurt", "Großer Schub"),
            ("Gain {0} hero levels", "Steigere Helden um {0} Stufen")),
        Make(106, ConditionIds.Craft, 10, "HotIron", ("Handmade", "Handarbeit"), ("Craft {0} things", "Stelle {0} Dinge her")),
        Make(107, ConditionIds.WinRaids, 10, "Flag", ("Early visit", "Früher Besuch"), ("Win {0} raids", "Gewinne {0} Raubzüge")),
        Make(108, ConditionIds.SendErrands, 10, "Scroll", ("Shopping list", "Einkaufszettel"),
            ("Start {0} errands", "Starte {0} Besorgungen")),
        Make(109, ConditionIds.UseItems, 5, "Bag", ("Spring clean", "Aufgeräumt"),
            ("Use {0} things from the bag", "Nutze {0} Dinge aus der Tasche")),
        Make(110, ConditionIds.SpendEnergy, 600, "Sun", ("Long breath", "Langer Atem"), ("Spend {0} energy", "Verbrauche {0} Energie")),
    ];

    public bool IsDaily => Id < FirstOfTheSeason;

    public int Points => IsDaily ? 20 : 80;

    public string NameKey => $"battlepass_quest_{Id}_name";

    public string DescriptionKey => $"battlepass_quest_{Id}_desc";

    internal Words Name { get; private init; }

    internal Words Description { get; private init; }

    private static PassQuest Make(int id, int condition, int target, string icon, Words name, Words task) =>
        new(id, condition, target, icon)
    {
        Name = name,
        Description = (task.English.Replace("{0}", $"{target}"), task.German.Replace("{0}", $"{target}")),
    };
}
