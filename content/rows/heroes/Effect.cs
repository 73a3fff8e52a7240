using static Tessaroon.Config.SkillTargets;

namespace Tessaroon.Rows;

/// <summary>One thing that a skill does, at the strength of three stars and skill level 1.</summary>
internal sealed record Effect(int Type, int Strength, int Target, bool OnFriends, Words Line, int Turns = 0)
{
    public static readonly Effect Blow = Damage(ImpactTypes.Blow, 300, Chosen);
    public static readonly Effect HitAll = Damage(ImpactTypes.HitAll, 110, All);
    public static readonly Effect HitThree = Damage(ImpactTypes.HitThree, 170, Three);
    public static readonly Effect HealOne = Heal(ImpactTypes.HealOne, 40, Weakest);
    public static readonly Effect HealAll = Heal(ImpactTypes.HealAll, 15, All);
    public static readonly Effect Charge = new(ImpactTypes.Charge, 15, All, true, ("{0}% charge", "{0} % Ladung"));
    public static readonly Effect MissTurn = new(ImpactTypes.MissTurns, 1, Chosen, false, ("{0} turn missed", "{0} Zug Pause"));

    // For the next two the skill panel fills in the sum of all turns, and for burning it does so in points.
    public static readonly Effect Burn =
        new(ImpactTypes.Burn, 50, Chosen, false, ("{0} damage over 3 turns", "{0} Schaden über 3 Züge"), Turns: 3);

    public static readonly Effect HealOverTime =
        new(ImpactTypes.HealOverTime, 7, All, true, ("{0}% health back over 3 turns", "{0} % Heilung in 3 Zügen"), Turns: 3);

    public static readonly Effect Shield =
        new(ImpactTypes.Shield, 25, All, true, ("a shield of {0}% health, 2 turns", "2 Züge Schild, {0} % Gesundheit"), Turns: 2);

    public static readonly Effect DefenceDown =
        new(ImpactTypes.DefenceDown, 25, Chosen, false, ("{0}% less defence for 3 turns", "3 Züge lang {0} % weniger Abwehr"), Turns: 3);

    public static readonly Effect LieDown =
        new(ImpactTypes.LieDownBelow, 15, Chosen, false, ("goes straight to bed below {0}% health", "muss unter {0} % Gesundheit sofort ins Bett"));

    public static readonly Effect EndTroubles =
        new(ImpactTypes.EndTroubles, 1, Weakest, true, ("all troubles end", "alle Beschwerden enden"));

    public static readonly Effect StandUp =
        new(ImpactTypes.StandUp, 40, Chosen, true, ("stands up with {0}% health", "steht mit {0} % Gesundheit auf"));

    /// <summary>Whether stars and skill levels make it stronger.</summary>
    public bool Grows => Type is not (ImpactTypes.MissTurns or ImpactTypes.LieDownBelow or ImpactTypes.EndTroubles);

    public Words Description => ($"{Whom.English}: {Line.English}.", $"{Whom.German}: {Line.German}.");

    private Words Whom => (Target, OnFriends) switch
    {
        (All, true) => ("The team", "Das Team"),
        (All, false) => ("All opponents", "Alle Gegner"),
        (Three, _) => ("Three opponents", "Drei Gegner"),
        (Weakest, true) => ("The weakest hero", "Der schwächste Held"),
        (Weakest, false) => ("The weakest opponent", "Der schwächste Gegner"),
        (TwoWeakest, _) => ("The two weakest heroes", "Die zwei schwächsten Helden"),
        (Self, _) => ("This hero", "Dieser Held"),
        (_, true) => ("One hero", "Ein Held"),
        (_, false) => ("One opponent", "Ein Gegner"),
    };

    public static Effect AttackDown(int turns) => new(
        ImpactTypes.AttackDown, 25, All, false,
        ($"{{0}}% less attack for {turns} turns", $"{turns} Züge lang {{0}} % weniger Angriff"), turns);

    public static Effect TakeBlows(int turns, Words which) => new(
        ImpactTypes.TakeBlows, 40, Self, true,
        ($"takes {which.English}, {{0}}% softer", $"fängt {which.German} ab, {{0}} % gedämpft"), turns);

    public Effect On(int target) => this with { Target = target };

    private static Effect Damage(int type, int percent, int target) =>
        new(type, percent, target, false, ("{0}% of attack as damage", "{0} % Angriffsschaden"));

    private static Effect Heal(int type, int percent, int target) => new(type, percent, target, true, ("{0}% health back", "{0} % Heilung"));
}
