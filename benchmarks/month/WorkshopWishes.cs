/*
 * Keeps camps and forges busy. ToCollect empties what is finished and ToStart fills what is idle;
 * they are separate so that the caller can put the builder's wishes between them. Both go through
 * Workshops, which pairs each building with its trade and the state of its work, and the trade
 * decides which of two parallel kinds of request is sent. How much is started depends on the need,
 * the time until the next visit and the stores.
 */
using msg;
using Tessaroon.Config;
using Tessaroon.Rows;
using Tessaroon.Rules;
using Tessaroon.Server;
using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Benchmarks;

/// <summary>Heroes from the camps, and from the forges the runes that the team waits for.</summary>
internal static class WorkshopWishes
{
    /// <summary>
    /// This recipe is made even when no ascent asks for it, one at a time.
    /// </summary>
    private const int SmallSip = 1;

    private static GameRows Rows => GameRows.Shipped;

    /// <summary>What is finished. The builder may want the building next.</summary>
    public static IEnumerable<Wish> ToCollect(Player player)
    {
        foreach (var (building, isCamp, shop) in Workshops(player))
        {
            var id = building.Id;
            if (shop.ResearchSn > 0 && shop.ResearchLeft(player.Now) == 0)
            {
                yield return new(isCamp
                    ? new CSTrainDrawResearchItem { buildingId = id }
                    : new CSCraftDrawResearchItem { buildingId = id });
            }

            // Goods are taken only when no units are left to make, so a batch is collected whole
            // and not piece by piece.
            if (shop.Ready.Count > 0 && shop.Units == 0)
            {
                yield return new(isCamp ? new CSTrainDrawHero { buildingId = id } : new CSCraftDrawItem { buildingId = id });
            }
        }
    }

    /// <param name="pause">The seconds until the next visit, when the work should be done.</param>
    public static IEnumerable<Wish> ToStart(Player player, long pause)
    {
        // A building with a job of its own or with a shop still in use is passed over.
        foreach (var (building, isCamp, _) in Workshops(player).Where(each => each.Building.Job is null && !each.Shop.IsInUse))
        {
            var trade = Trade.Of(building)!;
            var known = trade.Known(player);
            // What another building is already researching is left out, so the same research is
            // not paid for twice.
            var underWay = Workshops(player).Select(each => each.Shop.ResearchSn).ToHashSet();
            // By recipe, the largest number that a single hero lacks, not the sum: if two heroes
            // lack 2 and 5 of the same rune, 5 are wanted. Camps don't need this.
            var wanted = isCamp ? [] : RunesWanted(player);
            var formulas = trade.FormulasOf(building).Where(each => each.Level <= building.Row.level && !underWay.Contains(each.Sn))
                .Where(each => isCamp || each.Sn == SmallSip || wanted.ContainsKey(each.Sn));
            // Formulas are offered from the last to the first, so the later ones of the list have
            // precedence.
            foreach (var formula in formulas.Reverse())
            {
                // An unknown formula can only be researched. If the price is too high, the next
                // formula gets its chance.
                if (!known.Contains(formula.Sn))
                {
                    var canPay = player.Amount(formula.Research.Resource) >= formula.Research.Cost;
                    if (canPay) yield return Research(building.Id, formula.Sn, isCamp);
                    continue;
                }

                // A camp is limited by the free places for heroes, a forge by the runes that are
                // lacking; the 1 applies to the recipe that nobody waits for.
                var most = isCamp ? player.FreeHeroPlaces() : wanted.GetValueOrDefault(formula.Sn, 1);
                // The smallest of need, time and means decides. With a pause of 18000 seconds and
                // 3600 for each piece, time allows 5; if 8 are wanted and 3 can be paid for, 3 are
                // started. Time always allows at least one, even if it takes longer than the
                // pause, but an empty store or no need gives 0 and no wish.
                var count = Math.Min(Math.Min(most, Math.Max(1, pause / Math.Max(1, formula.Seconds))), Affordable(player, formula));
                if (count > 0) yield return Start(building.Id, formula.Sn, (int)count, isCamp);
            }
        }
    }

    /// <summary>
    /// Only built workshops count. One that has no state yet gets an empty one, so callers need no
    /// test for null.
    /// </summary>
    private static IEnumerable<(Building Building, bool IsCamp, Workshop Shop)> Workshops(Player player) =>
        from building in player.Get<City>().Standing
        where building.Row.level > 0 && Trade.Of(building) is not null
        select (building, Trade.Of(building) == Trade.Training, building.Workshop ?? new());

    private static Wish Research(int building, int formula, bool isCamp) => new(isCamp
        ? new CSTrainResearchItem { buildingId = building, trainSn = formula }
        : new CSCraftResearchItem { buildingId = building, craftSn = formula });

    /// <summary>
    /// The count must be above 0, which ToStart checks before it calls.
    /// </summary>
    private static Wish Start(int building, int formula, int count, bool isCamp) => new(isCamp
        ? new CSTrainTrainHero { buildingId = building, trainSn = formula, count = count }
        : new CSCraftBuildItem { buildingId = building, craftSn = formula, count = count });

    /// <summary>A third of the bread and half of the iron may go into one batch.</summary>
    private static long Affordable(Player player, WorkshopFormula formula) => formula.Resources
        .Select(portion => player.Amount(portion.Id) / (portion.Id switch { Bread => 3, Iron => 2, _ => 1 }) / Math.Max(1, portion.Count))
        .Concat(formula.Items.Select(item => (long)player.ItemCount(item.Id) / Math.Max(1, item.Count)))
        .Min();

    /// <summary>By recipe, how many runes the next ascents of the team still take.</summary>
    private static Dictionary<int, int> RunesWanted(Player player) => (
        from hero in TeamChoice.Later(player)
        where hero.Rank < hero.Row.maxTitle
        let step = HeroFormula.AscentRow(Rows, hero.Row, hero.Rank)
        let missing = step.costNum[0] - player.ItemCount(step.material[0])
        where missing > 0
        from recipe in Rows.Of<ConfCraftFormula>().Where(recipe => recipe.craftItem == step.material[0]).Take(1)
        group missing by recipe.sn)
        .ToDictionary(each => each.Key, each => each.Max());
}
