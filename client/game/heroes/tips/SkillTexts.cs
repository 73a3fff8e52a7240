using static Tessaroon.Client.ImpactType;

namespace Tessaroon.Client;

/// <summary>Puts the effects of a skill into words, with the numbers of one level. An effect without row or text has no line.</summary>
public static class SkillTexts
{
    public static int[] EffectsOf(ConfSkill skill) => [.. skill.impactEnemy, .. skill.impactFriend];

    /// <param name="attack">Turns rates of lasting damage into points; null leaves them as they are.</param>
    /// <param name="asTalent">Reads the rates of a passive skill.</param>
    public static IEnumerable<string> ForHero(IEnumerable<int> effects, int level, int? attack, bool asTalent = false) =>
        Told(effects).Select(impact => Words(impact, HeroNumber(impact, level, attack, asTalent), Growth(impact, level, attack ?? 0)));

    [Uncalled]
    public static IEnumerable<string> ForMonster(IEnumerable<int> effects, int level, int attack) =>
        Told(effects).Select(impact => Words(impact, MonsterNumber(impact, level, attack), 0));

    /// <summary>Only the numbers that rise with the level, each with its percent sign if its line has one.</summary>
    public static IEnumerable<string> GrowingNumbers(IEnumerable<int> effects, int level, int? attack) =>
        from impact in Told(effects)
        where HeroNumber(impact, 1, attack, asTalent: false) != HeroNumber(impact, int.MaxValue, attack, asTalent: false)
        let isPercent = GameText.Of(impact.impactDes, "#").Contains(GameText.Of("percent", "#"), StringComparison.Ordinal)
        let number = NumHelper.ToNumberString(HeroNumber(impact, level, attack, asTalent: false))
        select isPercent ? GameText.Of("percent", number) : number;

    /// <summary>The highest level for which the effects have numbers.</summary>
    public static int TopLevel(IEnumerable<int> effects) =>
        Told(effects).Select(impact => Math.Max(impact.rate.Length, impact.num.Length)).DefaultIfEmpty(1).Max();

    public static int HeroNumber(ConfImpact impact, int level, int? attack, bool asTalent)
    {
        if (!asTalent && IsFixed(impact)) return Math.Abs(At(impact.num, level) * HeroTurns(impact, level));
        var rate = At(asTalent && impact.type != LAST_HURT_ADD_RATE ? impact.talentRate : impact.rate, level);
        var perTurn = (impact.type, attack) switch
        {
            (_, null) => rate,
            (LAST_HURT, { } points) => rate * points / 100,
            (var type, { } points) when type is LAST_HURT_PLUS or LAST_HURT_ADD_RATE || IMPACT_EXTRA_LASTHURT_PLUS.Contains(type) =>
                rate * points / 1000,
            _ => rate,
        };
        return Math.Abs(perTurn * HeroTurns(impact, level));
    }

    /// <summary>Unlike a hero's, it is cut only after the turns are added up.</summary>
    [Uncalled]
    public static int MonsterNumber(ConfImpact impact, int level, int attack)
    {
        var turns = impact.type is LAST_HURT or LAST_POWER or LAST_RECOVER or LAST_HURT_PLUS ? Math.Max(1, At(impact.buffTime, level)) : 1;
        if (IsFixed(impact)) return Math.Abs(turns * At(impact.num, level));
        var sum = Math.Abs(turns * At(impact.rate, level));
        return impact.type switch { LAST_HURT => sum * attack / 100, LAST_HURT_PLUS => sum * attack / 1000, _ => sum };
    }

    private static IEnumerable<ConfImpact> Told(IEnumerable<int> effects) =>
        effects.Select(id => ConfImpact.Get(id)).OfType<ConfImpact>().Where(impact => !string.IsNullOrEmpty(impact.impactDes));

    private static string Words(ConfImpact impact, int number, int growth) =>
        GameText.Of(impact.impactDes, NumHelper.ToNumberString(number), growth, growth);

    /// <summary>By how much a lasting damage that grows does so.</summary>
    private static int Growth(ConfImpact impact, int level, int attack) =>
        HeroTurns(impact, level) * (At(impact.data1, level) * attack / 1000);

    private static int HeroTurns(ConfImpact impact, int level) =>
        TipsAddList.Concat(IMPACT_EXTRA_LASTHURT).Concat(IMPACT_EXTRA_LASTHURT_PLUS).Contains(impact.type)
            ? Math.Max(1, At(impact.buffTime, level))
            : 1;

    private static bool IsFixed(ConfImpact impact) => impact.num is [not 0, ..];

    private static int At(int[] byLevel, int level) => CommonUtil.TryGetValueByLevel(byLevel, level);
}
