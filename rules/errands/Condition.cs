namespace Tessaroon.Rules.HeroDispatch;

/// <summary>Something that one of the heroes on an errand has to bring along.</summary>
public sealed record Condition(DispatchConditionType Type, int value)
{
    /// <summary>Null for a type that no hero can meet.</summary>
    public static Condition? Get(int type, int value) =>
        (DispatchConditionType)type is >= DispatchConditionType.Relation and <= DispatchConditionType.Rank and var known
            ? new(known, value)
            : null;

    public static List<Condition> AllOf(ConfDispatchTask row) =>
    [
        .. new[]
        {
            Get(row.conditionsNum_01, row.conditions_01),
            Get(row.conditionsNum_02, row.conditions_02),
            Get(row.conditionsNum_03, row.conditions_03),
        }.OfType<Condition>(),
    ];

    public bool Match(Runner hero) => Type switch
    {
        DispatchConditionType.Relation => hero.Row.relation == value,
        DispatchConditionType.Class => hero.Row.heroClass == value,
        DispatchConditionType.Star => hero.Row.star >= value,
        DispatchConditionType.Rank => hero.Rank >= value,
        _ => false,
    };
}
