/*
 * Looks after the heroes: who fights, who grows and who works elsewhere. Of first picks the core,
 * the heroes worth growing, and hands it to ascents, lessons and talents, while the team itself is
 * filled with those who are strongest today. Each method judges the same state without regard to
 * the wishes of the others, so two wishes may claim the same hero or the same bread. That works
 * because the caller carries out one wish and then asks again.
 */
using msg;
using Tessaroon.Config;
using Tessaroon.Rows;
using Tessaroon.Rules;
using Tessaroon.Rules.HeroDispatch;
using Tessaroon.Server;
using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Benchmarks;

/// <summary>The strongest team, its growth, and work for those who are not in it.</summary>
internal static class HeroWishes
{
    /// <summary>
    /// So many spare heroes are held back from lessons once there is a college, so that errands
    /// still find somebody to send.
    /// </summary>
    private const int KeptForErrands = 6;

    /// <summary>The buildings in which a hero in charge makes a difference.</summary>
    private static readonly int[] Led =
        [BuildingIds.Farm, BuildingIds.IronMine, BuildingIds.MillFarm, BuildingIds.DeepMine, BuildingIds.TrainingCamp];

    private static GameRows Rows => GameRows.Shipped;

    public static IEnumerable<Wish> Of(Player player)
    {
        var core = TeamChoice.Later(player);
        return Team(player).Concat(Ascents(player, core)).Concat(Lessons(player, core)).Concat(Talents(player, core))
            .Concat(Leaders(player)).Concat(Errands(player));
    }

    private static IEnumerable<Wish> Team(Player player)
    {
        // Troops and artifacts are sorted by falling power, so the first one that a hero can carry
        // is also the strongest left for them.
        var troops = player.Get<Troops>().All
            .OrderByDescending(each => ArmyGrowth.TroopPower(Rows.Get<ConfTroops>(each.Sn)!.star, each.Level)).ToList();
        var artifacts = player.Get<Artifacts>().All
            .OrderByDescending(each => ArtifactStats.Power(Rows.Get<ConfArtifacts>(each.Sn)!, each.Level, each.Rank)).ToList();
        List<DTeamItem> places = [];
        // Places follow the heroes' ids and not their power. Otherwise a small change in strength
        // would swap two places and make the team look new.
        foreach (var hero in TeamChoice.Now(player).OrderBy(hero => hero.Id))
        {
            var troop = troops.Find(each => TeamRules.CanCarry(hero.Row, Rows.Get<ConfTroops>(each.Sn)));
            var artifact = artifacts.Find(each => TeamRules.CanCarry(hero.Row, Rows.Get<ConfArtifacts>(each.Sn)));
            // What one hero has taken leaves the list, so no troop or artifact is given out twice.
            // Heroes with lower ids choose first.
            if (troop is not null) troops.Remove(troop);
            if (artifact is not null) artifacts.Remove(artifact);
            places.Add(new()
            {
                positionId = places.Count + 1, heroId = hero.Id, troopId = troop?.Id ?? 0, equipmentId = artifact?.Id ?? 0,
            });
        }

        var now = player.Team(1).Places.Select(place => (place.Position, place.Hero, place.Troop, place.Artifact));
        // Without this test the same team would be saved again and again, and as this is the first
        // wish of its kind, nothing behind it would get a turn.
        if (now.SequenceEqual(places.Select(place => (place.positionId, place.heroId, place.troopId, place.equipmentId)))) yield break;
        yield return new(new CSSaveTeam { teams = { new() { teamType = 1, items = places } } }, 10);
    }

    /// <summary>
    /// The highest rank is ruled out before the row of the next step is looked up. Of the
    /// materials, only the first with its number is checked.
    /// </summary>
    private static IEnumerable<Wish> Ascents(Player player, List<OwnedHero> core) =>
        from hero in core
        where hero.Rank < hero.Row.maxTitle
        let step = HeroFormula.AscentRow(Rows, hero.Row, hero.Rank)
        where hero.Level >= step.upgradeLevel && player.Amount(Bread) >= step.upgradeFood
        where player.ItemCount(step.material[0]) >= step.costNum[0]
        select new Wish(new CSCHeroUpgradeRank { heroId = hero.Id }, 10);

    /// <summary>Those whom nobody needs teach the one of the team who has fallen behind most.</summary>
    private static IEnumerable<Wish> Lessons(Player player, List<OwnedHero> core)
    {
        const int LeastHelpers = 3, ShareOfBread = 3;
        // Three levels are forgiven for each star: a hero of 5 stars at level 40 counts as 25, one
        // of 3 stars at level 32 as 23, so the latter learns first. Those at the cap of their rank
        // are left out until they ascend.
        var pupils = core.Where(hero => hero.Level < HeroFormula.LevelCap(hero.Row, hero.Rank))
            .OrderBy(hero => hero.TotalLevel - (3 * hero.Row.star));
        foreach (var pupil in pupils)
        {
            var price = HeroFormula.LevelRow(Rows, pupil.Row, pupil.Rank, pupil.Level)!.cardFood;
            // Helpers are outside the core, of rank 1, with 3 stars at most and without duties.
            // Those with the fewest stars come first, and among equals those of the pupil's
            // relation, so SkipLast keeps the better ones for errands. A third of the bread sets
            // the number: 9000 bread at a price of 400 pays for 9000 / 3 / 400 = 7, if MostHelpers
            // allows it.
            var spare = player.Heroes().Except(core)
                .Where(hero => hero.Rank == 1 && hero.Row.star <= 3 && player.DutiesOf(hero.Id) == HeroDuties.None)
                .OrderBy(hero => hero.Row.star).ThenByDescending(hero => hero.Row.relation == pupil.Row.relation)
                .SkipLast(player.Get<City>().LevelOf(BuildingIds.College) > 0 ? KeptForErrands : 0)
                .Take((int)Math.Min(Lesson.MostHelpers, player.Amount(Bread) / ShareOfBread / Math.Max(1, price))).ToList();
            // A lesson with one or two helpers is not worth the time; a cheaper pupil further on
            // may still get enough.
            if (spare.Count < LeastHelpers) continue;
            yield return new(new CSCHeroUpgradeLevel { heroId = pupil.Id, itemIds = spare.ConvertAll(hero => hero.Id) }, 10);
        }
    }

    /// <summary>
    /// A hero without a tree gets null here, which equals no grid id, so no cell matches. A cell
    /// may take up to a third of the bread and half of the iron.
    /// </summary>
    private static IEnumerable<Wish> Talents(Player player, List<OwnedHero> core) =>
        from hero in core
        where player.Get<City>().LevelOf(BuildingIds.College) > 0
        let tree = Tessaroon.Rules.Talents.TreeOf(Rows, hero.Row)?.talentGridId
        from cell in Rows.Of<ConfTalentGrid>()
        where cell.talentGridId == tree && TalentState.Of(cell, hero.Talents).IsLearnable
        where player.ItemCount(cell.reqItemId) >= cell.reqItemCount
        where player.Amount(Bread) >= 3 * cell.reqResCount1 && player.Amount(Iron) >= 2 * cell.reqResCount2
        select new Wish(new CSLearnTalent { heroId = hero.Id, talentSN = cell.sn });

    private static IEnumerable<Wish> Leaders(Player player)
    {
        // Only the hero with the most stars among those not in charge is a candidate; if they
        // don't surpass a leader, nobody else would.
        var best = player.Heroes().Where(hero => !player.DutiesOf(hero.Id).HasFlag(HeroDuties.InCharge)).MaxBy(hero => hero.Row.star);
        if (best is null) return [];
        return from building in player.Get<City>().Standing
               where building.Row.level > 0 && Led.Contains(building.Row.buildingClass)
               let now = building.Leader is { } leader ? Rows.Get<ConfContractHero>(leader.RowSn)!.star : 0
               where best.Row.star > now && player.Now >= building.HoldsHeroUntil
               select new Wish(new CSAppointHero { buildingId = building.Id, heroId = best.Id });
    }

    /// <summary>
    /// Errands that have ended are collected, and open ones get a team.
    /// </summary>
    private static IEnumerable<Wish> Errands(Player player)
    {
        if (player.Get<City>().LevelOf(BuildingIds.College) is not > 0) yield break;
        foreach (var errand in player.Get<ErrandBoard>().Errands)
        {
            if (!errand.IsOpen && player.Now >= errand.End) yield return new(new CSCollectErrand { id = errand.Id });
            if (!errand.IsOpen) continue;
            // Being in charge of a building doesn't keep a hero from an errand; only another
            // errand does.
            var free = player.Heroes().Where(hero => !player.DutiesOf(hero.Id).HasFlag(HeroDuties.Errand))
                .Select(hero => new Runner(hero.Id, hero.Row, hero.Rank));
            var team = Staffing.Pick(Condition.AllOf(errand.Row), free, errand.Row.heronum);
            // An empty team means that nobody suitable was found, and the errand stays open for a
            // later look.
            if (team.Count > 0) yield return new(new CSSendErrand { id = errand.Id, heroes = team.ConvertAll(runner => runner.Id) });
        }
    }
}
