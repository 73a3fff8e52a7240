using static Tessaroon.Client.HeroCardBlock;
using static Tessaroon.Client.OpenHeroInfoType;

namespace Tessaroon.Client;

/// <summary>Who can be chosen where. The first reason that holds is the one that the card shows.</summary>
internal static class HeroCardRules
{
    // The ids of teams, or the bounds of their ranges.
    private const int WarAttack = 202, MineParties = 300, ChampionEvent = 401, ClassTeams = 501, ElementTeams = 601;

    private static EditTeamNewModel Teams => EditTeamNewModel.Instance;

    public static HeroCardState StateOf(HeroData hero, HeroCardContext context) => context switch
    {
        { Type: FromHeroLevelUp, ShowsTeam: true } =>
            new(Needed(hero) ?? Tournament(hero) ?? AtWork(hero), IsHelper(hero), ShowsInfo: true),
        { Type: FromHeroBreakUp } =>
            new(Needed(hero) ?? NoFarewell(hero) ?? AtWork(hero), Window_HeroBreakUp.SelectHeroDatas.Contains(hero.ID), ShowsInfo: true),
        { Type: FormEvolution, ShowsTeam: true } => new(
            Needed(hero) ?? If(context.UseType == HeroUseType.HERO_EVOLUTION_UNUSE, NotAllowed) ?? Tournament(hero),
            HeroModel.Instance.IsSelectHero(hero.ID), ShowsInfo: true),
        { Type: FromDispatch } => new(Away(hero), DispatchModel.Instance.UIModel.HasSameHeroDisplay(hero), ShowsInfo: true),
        { Type: FromEditTeam, ShowsTeam: true } => new(NotForTeam(hero, context), hero.ID == Teams.OperateDataId, ShowsInfo: true),
        { Type: FromEditTeam } => new(
            null, hero.ID == Teams.OperateDataId, ShowsInfo: Teams.OperatePosition == 0, ShowsTakeOff: Teams.OperatePosition != 0),
        _ => default,
    };

    /// <summary>In charge of a building or out on an errand.</summary>
    public static HeroCardBlock? AtWork(HeroData hero) => If(hero.IsAppointed(), InCharge) ?? Away(hero);

    public static bool HasAllowedClass(int specialAttackSn, HeroData hero) =>
        ConfSpecialAttack.Get(specialAttackSn)?.par1 is not { Length: > 0 } classes
        || (hero.ConfClass is { } own && classes.Contains(own.sn));

    public static bool HasAllowedElement(int specialAttackSn, HeroData? hero) =>
        ConfSpecialAttack.Get(specialAttackSn)?.par2 is not { Length: > 0 } elements || hero is not { HasRow: true }
        || elements.Contains(hero.ConfContract.relation);

    private static HeroCardBlock? If(bool holds, HeroCardBlock reason) => holds ? reason : null;

    private static HeroCardBlock? Needed(HeroData hero) =>
        If(Teams.GetHeroInTeamList(hero.ID, isNormal: true) is { Count: > 0 }, InTeam)
        ?? If(hero.IsLock, Locked)
        ?? If(Teams.IsInAllianceWarDefTeam(hero.ID, checkAllianceWarStage: true), InWarTeam);

    private static HeroCardBlock? Tournament(HeroData hero) => If(RaidsModel.Instance.HeroInToutnamentTeam(hero.ID), InTournament);

    private static HeroCardBlock? Away(HeroData hero) => If(DispatchModel.Instance.IsUseInOtherTask(hero.ID), OnErrand);

    private static HeroCardBlock? NoFarewell(HeroData hero) =>
        If(hero.ConfContract.star < CollegeGoods.LeastFarewellStars, FewStars)
        ?? If(!CollegeGoods.MayLeave(hero.ConfContract, hero.Rank), Ascended);

    private static bool IsHelper(HeroData hero)
    {
        foreach (var helper in Window_HeroLevelUpScript.ReturnHeroDatas)
        {
            if (helper.ID == hero.ID) return true;
        }

        return false;
    }

    private static HeroCardBlock? NotForTeam(HeroData hero, HeroCardContext context)
    {
        if (hero.ID == Teams.OperateDataId) return null;
        var team = Teams.GetShowTeamData(Teams.OperateTeamId);
        var rules = context.SpecialAttackSn;
        var byKindOfTeam = team.teamId switch
        {
            >= ElementTeams => If(!HasAllowedClass(rules, hero) || !HasAllowedElement(rules, hero), NotAllowed),
            >= ClassTeams => If(!HasAllowedClass(rules, hero), NotAllowed),
            ChampionEvent => If(Teams.IsQuestChampionEventTeamUsed(hero.ID), HasFought),
            > MineParties and < ChampionEvent when Teams.IsVureRevOtherTeamUsed(team.teamId, hero.ID, out var used) =>
                InParty(used - MineParties),
            WarAttack => If(Teams.IsAllianceWarAtkTeamUsed(hero.ID), HasFought),
            _ => null,
        };
        return byKindOfTeam
            ?? If(hero.ConfContract.star > context.LimitStar, NotAllowed)
            ?? If(team.heroDict.ContainsValue(hero.ID), InTeam);
    }
}
