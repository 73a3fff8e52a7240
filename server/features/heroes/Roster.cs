namespace Tessaroon.Server;

/// <summary>A player's heroes: finding, gaining, changing and losing them. Each change is pushed to the client.</summary>
public static class Roster
{
    /// <summary>Everybody starts with these, under the ids 1 to 3.</summary>
    public static IReadOnlyList<int> StartRows { get; } = [HeroIds.Basko, HeroIds.Pippa, HeroIds.Maud];

    public static IReadOnlyList<OwnedHero> Heroes(this Player player) => player.Get<Content>().Heroes;

    public static OwnedHero? FindHero(this Player player, long id) => player.Get<Content>().Heroes.Find(hero => hero.Id == id);

    /// <exception cref="Refusal">The player has no such hero.</exception>
    public static OwnedHero Hero(this Player player, long id) => player.FindHero(id) ?? throw new Refusal(HeroRefusals.Unknown);

    /// <summary>A hero of level 1, also when all places are taken.</summary>
    public static OwnedHero GiveHero(this Player player, int rowSn) => player.GiveHero(new OwnedHero { RowSn = rowSn });

    /// <exception cref="Refusal">There is no such hero, or he is only for show.</exception>
    public static OwnedHero GiveHero(this Player player, OwnedHero hero)
    {
        Refusal.Unless(GameRows.Shipped.Get<ConfContractHero>(hero.RowSn) is not null && !HeroIds.IsForShow(hero.RowSn));
        var content = player.Get<Content>();
        hero.Id = ++content.LastId;
        hero.IsNew = true;
        content.Heroes.Add(hero);
        player.Push(new SCContractHeroUpdate { add = { hero.Describe() } });
        player.Did(new HeroGained(hero.RowSn));
        return hero;
    }

    /// <summary>Tells the client of a hero who was altered in place.</summary>
    public static void Report(this Player player, OwnedHero hero) => player.Push(new SCContractHeroUpdate { mod = { hero.Describe() } });

    /// <summary>The heroes leave for good, which <see cref="HeroesLeft"/> tells.</summary>
    /// <exception cref="Refusal">One is not the player's, is named twice or has a duty.</exception>
    public static List<OwnedHero> TakeHeroes(this Player player, IReadOnlyList<long> ids)
    {
        Refusal.Unless(ids.Distinct().Count() == ids.Count, HeroRefusals.Twice);
        List<OwnedHero> leaving = [.. ids.Select(id => player.Hero(id))];
        leaving.ForEach(hero => player.RefuseIfBusy(hero.Id));
        player.Get<Content>().Heroes.RemoveAll(leaving.Contains);
        player.Push(new SCContractHeroUpdate { del = [.. ids] });
        player.Did(new HeroesLeft(ids));
        return leaving;
    }

    /// <summary>All that keeps this hero busy, as the features have said through <see cref="Registry.HeroDuty"/>.</summary>
    public static HeroDuties DutiesOf(this Player player, long heroId) => player.Change.World.Registry.HeroDuties
        .Where(each => each.Heroes(player).Contains(heroId))
        .Aggregate(HeroDuties.None, (all, each) => all | each.Duty);

    /// <exception cref="Refusal">The hero has one of these duties; the tip names it.</exception>
    public static void RefuseIfBusy(this Player player, long heroId, HeroDuties forbidden = HeroDuties.All)
    {
        var duties = player.DutiesOf(heroId) & forbidden;
        Refusal.Unless(!duties.HasFlag(HeroDuties.Team), HeroRefusals.InTeam);
        Refusal.Unless(!duties.HasFlag(HeroDuties.InCharge), HeroRefusals.InCharge);
        Refusal.Unless(!duties.HasFlag(HeroDuties.Errand), HeroRefusals.OnErrand);
    }

    /// <summary>How many more heroes find a place; below 0 when rewards have overfilled the list.</summary>
    public static int FreeHeroPlaces(this Player player)
    {
        var byLevel = GameRows.Shipped.Get<ConfHuman>(player.Get<Profile>().Level)?.Maxherocap ?? 0;
        var bought = GameRows.Shipped.Get<ConfHeroBag>(player.HeroPlacePurchases())?.expandingTotal ?? 0;
        return byLevel + bought - player.Heroes().Count;
    }

    /// <summary>The last row of <see cref="ConfHeroBag"/> that the player has bought.</summary>
    public static int HeroPlacePurchases(this Player player) => player.Get<Content>().Purchases;

    /// <summary>Adds the places of the next row of <see cref="ConfHeroBag"/> and returns that row, whose price the caller takes.</summary>
    /// <exception cref="Refusal">All are bought.</exception>
    public static ConfHeroBag AddHeroPlaces(this Player player)
    {
        var content = player.Get<Content>();
        var row = GameRows.Shipped.Get<ConfHeroBag>(content.Purchases + 1) ?? throw new Refusal(HeroRefusals.AllPlacesBought);
        content.Purchases = row.sn;
        player.Update.buyHeroBagAmount = row.sn;
        return row;
    }

    /// <summary>The heroes with whom a player begins. Nobody is told.</summary>
    internal static void Found(this Player player, IEnumerable<OwnedHero> heroes)
    {
        var content = player.Get<Content>();
        foreach (var hero in heroes)
        {
            hero.Id = ++content.LastId;
            content.Heroes.Add(hero);
        }
    }

    private sealed class Content : IPossession
    {
        public List<OwnedHero> Heroes { get; set; } = [];

        public long LastId { get; set; }

        public int Purchases { get; set; }
    }
}
