/*
 * Lets heroes learn talent cells and reset them, and trades spare heroes for books. Learn serves
 * the plain request and both exchanges, which differ in the pay delegate. Reset returns part of
 * the price through CollegeGoods, and SayFarewell uses the same type for its terms. Roster removes
 * the heroes who leave; FillShelf tops up the books through Grow.
 */
namespace Tessaroon.Server;

/// <summary>Heroes learn talents and forget them again; spare ones say farewell and leave the handbooks that talents cost.</summary>
internal sealed class TalentFeature : IFeature
{
    private static GameRows Rows => GameRows.Shipped;

    public void Register(Registry on)
    {
        on.Request<CSLearnTalent>(
            (player, request) => Learn(player, request.heroId, request.talentSN, player.Pay),
            refused: _ => new SCLearnTalent { result = false });
        on.Request<CSResetHeroTalent>(Reset, refused: _ => new SCResetHeroTalent { result = false });
        on.Exchange(ExchangeKind.Farewell, SayFarewell);
        on.Exchange(ExchangeKind.FarewellShortOfBoth, SayFarewell);
        on.Exchange(ExchangeKind.LearnTalent, LearnForGems);
        on.Exchange(ExchangeKind.LearnTalentShortOfBoth, LearnForGems);
        on.Grow(LoginStage.Army, FillShelf);
    }

    private static void LearnForGems(Player player, ExchangeValues values) =>
        Learn(player, values.Long(0), values.Int(1), player.PayWithGems);

    private static void Learn(Player player, long heroId, int cellId, Action<int, long> pay)
    {
        Refusal.Unless(player.Get<City>().Hall.sn >= Rows.ValueOf(GameConstants.TALENT_UNLOCK_CASTLE_LEVEL), GrowthRefusals.NoCollege);
        var hero = player.Hero(heroId);
        var cell = Rows.Get<ConfTalentGrid>(cellId);
        // The cell must belong to the tree of this hero's own row. A hero without a tree is
        // refused as well, since null equals no id.
        Refusal.Unless(cell is not null && cell.talentGridId == Talents.TreeOf(Rows, hero.Row)?.talentGridId, GrowthRefusals.TalentShut);
        Refusal.Unless(TalentState.Of(cell, hero.Talents).IsLearnable, GrowthRefusals.TalentShut);
        // InForce is asked about this one cell with the hero's present rank, level and skill. An
        // empty answer means the talent would have no effect yet, so it is not sold.
        Refusal.Unless(Talents.InForce(Rows, [cellId], hero.Rank, hero.Level, hero.SkillLevel).Count > 0, GrowthRefusals.TalentShut);

        // Nobody has sun coins on this server.
        Refusal.Unless(cell.qorb == 0, RefusalKeys.NotEnough);
        player.TakeItem(cell.reqItemId, cell.reqItemCount);
        pay(ResourceIds.Bread, cell.reqResCount1);
        pay(ResourceIds.Iron, cell.reqResCount2);
        // Added at the end, which keeps the list in the order of learning.
        hero.Talents.Add(cellId);
        player.Report(hero);
        player.Push(new SCLearnTalent { result = true });
        player.Did(new TalentLearned(hero.Id));
    }

    private static void Reset(Player player, CSResetHeroTalent request)
    {
        var hero = player.Hero(request.heroId);
        Refusal.Unless(request.resetType == (int)TalentResetType.Plain);
        Refusal.Unless(hero.Talents.Count > 0, GrowthRefusals.NoTalents);
        // The refund is worked out from the learned cells, so it must come before Clear empties
        // the list.
        var refund = CollegeGoods.RefundOf(Rows, hero.Talents, Rows.ValueOf(GameConstants.TALENT_RESET_QORB_RETURN_PROPORTION));
        hero.Talents.Clear();
        player.Report(hero);
        player.Did(new TalentsForgotten(hero.Id));

        Reward[] goods =
            [.. BooksOf(refund), Reward.Resource(ResourceIds.Bread, refund.Bread), Reward.Resource(ResourceIds.Iron, refund.Iron)];
        player.Push(new SCResetHeroTalent { result = true, dropInfo = player.Grant(goods, RewardSource.TalentReset) });
    }

    private static void SayFarewell(Player player, ExchangeValues values)
    {
        var ids = values.All;
        // A city without a College gives null, which counts as level 0 and is refused below.
        var college = player.Get<City>().LevelOf(BuildingIds.College) ?? 0;
        Refusal.Unless(college > 0, GrowthRefusals.NoCollege);
        Refusal.Unless(ids.Count > 0);
        // Besides taking the heroes, this refuses unknown, repeated or busy ones. The returned
        // objects keep their row and rank, which the next steps still need.
        var leaving = player.TakeHeroes(ids);
        Refusal.Unless(leaving.TrueForAll(hero => CollegeGoods.MayLeave(hero.Row, hero.Rank)), GrowthRefusals.MustStay);
        var terms = CollegeGoods.FarewellOf(Rows, leaving.Select(hero => hero.Row), college);
        // Both kinds of farewell exchange come here, so bread and iron are each paid through
        // PayWithGems.
        player.PayWithGems(ResourceIds.Bread, terms.Bread);
        player.PayWithGems(ResourceIds.Iron, terms.Iron);
        player.Grant(BooksOf(terms), RewardSource.Farewell);
    }

    /// <summary>
    /// The key is the item and the value is how many of it.
    /// </summary>
    private static IEnumerable<Reward> BooksOf(CollegeGoods goods) => goods.Books.Select(book => Reward.Item(book.Key, book.Value));

    private static void FillShelf(Player player)
    {
        const int BooksOfEachClass = 12;
        // Each count is read only when its turn comes, so a book shared by two classes is not
        // filled up twice. A player with 5 gets 7.
        foreach (var book in Rows.Of<ConfClass>().Select(row => row.classItemId).Where(book => player.ItemCount(book) < BooksOfEachClass))
        {
            player.GiveItem(book, BooksOfEachClass - player.ItemCount(book));
        }
    }
}
