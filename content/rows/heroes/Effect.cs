/*
 * Describes what skills do as unchangeable values: a type, a strength, a target, a side and a
 * sentence in two languages. The fields hold the common effects, and AttackDown and TakeBlows
 * build those whose number of turns varies. On aims an effect at another target, and Description
 * then puts the fitting words for that target into the sentence. The {0} stays in it for the
 * strength.
 */
using static Tessaroon.Config.SkillTargets;

namespace Tessaroon.Rows;

/// <summary>One thing that a skill does, at the strength of three stars and skill level 1.</summary>
/// <param name="Line">A sentence, with {whom} in place of the targets.</param>
internal sealed record Effect(int Type, int Strength, int Target, bool OnFriends, Words Line, int Turns = 0)
{
    /// <summary>
    /// The strength is a percentage of attack here, and of health for the healing effects.
    /// </summary>
    public static readonly Effect Blow = Damage(ImpactTypes.Blow, 300, Chosen);
    public static readonly Effect HitAll = Damage(ImpactTypes.HitAll, 110, All);
    public static readonly Effect HitThree = Damage(ImpactTypes.HitThree, 170, Three);
    public static readonly Effect HealOne = Heal(ImpactTypes.HealOne, 40, Weakest);
    public static readonly Effect HealAll = Heal(ImpactTypes.HealAll, 15, All);
    public static readonly Effect Charge = new(ImpactTypes.Charge, 15, All, true, ("Charges {whom} by {0}%.", "Lädt {whom} um {0} % auf."));
    /// <summary>
    /// The strength is the number of turns missed, and Turns stays 0.
    /// </summary>
    public static readonly Effect MissTurn = new(ImpactTypes.MissTurns, 1, Chosen, false, ("Makes {whom} miss {0} turn.", "Lässt {whom} {0} Zug aussetzen."));

    // The skill panel fills in the points of all turns.
    public static readonly Effect Burn =
        new(ImpactTypes.Burn, 50, Chosen, false, ("Burns {whom} for {0} damage over 3 turns.", "Kostet {whom} in 3 Zügen {0} Gesundheit."), Turns: 3);

    public static readonly Effect HealOverTime =
        new(ImpactTypes.HealOverTime, 21, All, true, ("Heals {whom} by {0}% over 3 turns.", "Heilt {whom} in 3 Zügen um {0} %."), Turns: 3);

    /// <summary>
    /// The sentence names its 2 turns in both languages, apart from Turns, so the three have to be
    /// changed together. The same goes for the other fields that last several turns.
    /// </summary>
    public static readonly Effect Shield =
        new(ImpactTypes.Shield, 25, All, true, ("Shields {whom} for 2 turns from damage up to {0}% of health.", "Schützt {whom} 2 Züge lang vor Schaden bis {0} % der Gesundheit."), Turns: 2);

    public static readonly Effect DefenceDown = new(
        ImpactTypes.DefenceDown, 25, Chosen, false,
        ("Weakens {whom} for 3 turns: {0}% less defence.", "Schwächt {whom} 3 Züge lang: {0} % weniger Abwehr."), Turns: 3);

    public static readonly Effect LieDown = new(
        ImpactTypes.LieDownBelow, 15, Chosen, false,
        ("Sends {whom} straight to bed below {0}% health. Titans stay up.",
            "Schickt {whom} unter {0} % Gesundheit ins Bett. Titanen bleiben auf."));

    public static readonly Effect StandUp =
        new(ImpactTypes.StandUp, 40, Chosen, true, ("Gets {whom} up with {0}% health.", "Lässt {whom} mit {0} % Gesundheit aufstehen."));

    /// <summary>Whether stars and skill levels make it stronger.</summary>
    public bool Grows => Type is not (ImpactTypes.MissTurns or ImpactTypes.LieDownBelow);

    /// <summary>
    /// HealAll becomes "Heals the team by {0}%." A sentence without {whom}, such as that of
    /// TakeBlows, passes through unchanged.
    /// </summary>
    public Words Description => (Line.English.Replace("{whom}", Whom.English), Line.German.Replace("{whom}", Whom.German));

    /// <summary>
    /// The arms are tried from top to bottom, so the two general ones must stay last. They take the
    /// targets not named above, such as Chosen: Blow hits "one opponent", StandUp gets up "one
    /// hero".
    /// </summary>
    private Words Whom => (Target, OnFriends) switch
    {
        (All, true) => ("the team", "das Team"),
        (All, false) => ("all opponents", "alle Gegner"),
        (Three, _) => ("three opponents", "drei Gegner"),
        (Weakest, true) => ("the weakest hero", "den schwächsten Helden"),
        (Weakest, false) => ("the weakest opponent", "den schwächsten Gegner"),
        (TwoWeakest, _) => ("the two weakest heroes", "die zwei schwächsten Helden"),
        (Self, _) => ("this hero", "sich selbst"),
        (_, true) => ("one hero", "einen Helden"),
        (_, false) => ("one opponent", "einen Gegner"),
    };

    /// <summary>
    /// The doubled braces come out as {whom} and {0}, while {turns} is filled in at once. With 2
    /// turns the line reads "Weakens {whom} for 2 turns: {0}% less attack." The same number goes
    /// into Turns, so words and effect agree.
    /// </summary>
    public static Effect AttackDown(int turns) => new(
        ImpactTypes.AttackDown, 25, All, false,
        ($"Weakens {{whom}} for {turns} turns: {{0}}% less attack.", $"Schwächt {{whom}} {turns} Züge lang: {{0}} % weniger Angriff."), turns);

    /// <summary>
    /// The caller words the blows that are taken, in both languages, to fit the middle of the
    /// sentence.
    /// </summary>
    public static Effect TakeBlows(int turns, Words which) => new(
        ImpactTypes.TakeBlows, 40, Self, true,
        ($"Takes {which.English}, {{0}}% softer.", $"Fängt {which.German} ab, {{0}} % schwächer."), turns);

    /// <summary>
    /// Returns a copy, so the shared field stays as it is. The side does not change:
    /// HealOne.On(TwoWeakest) heals "the two weakest heroes", and Blow.On(Weakest) hits "the
    /// weakest opponent".
    /// </summary>
    public Effect On(int target) => this with { Target = target };

    private static Effect Damage(int type, int percent, int target) =>
        new(type, percent, target, false, ("Hits {whom} for {0}% of attack.", "Trifft {whom} mit {0} % Angriff."));

    private static Effect Heal(int type, int percent, int target) => new(type, percent, target, true, ("Heals {whom} by {0}%.", "Heilt {whom} um {0} %."));
}
