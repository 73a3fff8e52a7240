/*
 * Founds the roster of a new player, sends it at login and adds heroes for rewards, the command
 * and Grow. The last three end in the same Give, which builds each hero with OwnedHero.At and
 * hands him to Roster.GiveHero; that sets the id and tells the client. The founding heroes go
 * through Found instead, which pushes nothing, so PushHeroes is what shows them.
 */
namespace Tessaroon.Server;

/// <summary>The heroes that a player starts with, finds at each login and gets as rewards.</summary>
internal sealed class RosterFeature : IFeature
{
    private const int MostAtOnce = 1000;

    /// <summary>The player of day 30: five who fight, some who wait for their turn, and plain ones to learn from.</summary>
    private static readonly (int Row, int TotalLevel, int Count)[] Grown =
    [
        (HeroIds.Brunna, 36, 1), (HeroIds.Tarko, 33, 1), (HeroIds.Mirel, 33, 1), (HeroIds.Vesna, 31, 1), (HeroIds.Aldo, 30, 1),
        (HeroIds.Joss, 24, 1), (HeroIds.Senna, 18, 1), (HeroIds.Zizi, 10, 1), (HeroIds.Quillon, 7, 1), (HeroIds.Dorro, 1, 2),
        (HeroIds.Pia, 4, 2), (HeroIds.Gorm, 1, 2), (HeroIds.Tomas, 1, 2), (HeroIds.Odo, 1, 4), (HeroIds.Rufus, 1, 4),
    ];

    public void Register(Registry on)
    {
        on.NewPlayer(player => player.Found(Roster.StartRows.Select(row => new OwnedHero { RowSn = row })));
        on.Human((player, human) => human.buyHeroBagAmount = player.HeroPlacePurchases());
        on.Login(LoginStage.Army, PushHeroes);
        on.Grow(LoginStage.Bag, Grow);
        on.Reward(RewardTypes.Hero, (player, reward) => Give(player, reward.Id, totalLevel: 1, reward.Count));
        on.Deed<BadgeCleared>(MarkSeen);
        on.Command("hero", "ROW LEVEL COUNT", "gives heroes, such as 10101 25 1; the level counts over all ranks", Give);
    }

    private static void PushHeroes(Player player)
    {
        player.Push(new SCContractHeroInit { hero = [.. player.Heroes().Select(hero => hero.Describe())] });
    }

    private static void Grow(Player player)
    {
        foreach (var (row, totalLevel, count) in Grown)
        {
            // Only what is lacking is given. Of two Dorros wanted, a player with one gets one
            // more; with three, the count is -1 and the loop does not run. A hero below the wanted
            // level does not count, so a weaker one stays and another joins him.
            Give(player, row, totalLevel, count - player.Heroes().Count(hero => hero.RowSn == row && hero.TotalLevel >= totalLevel));
        }
    }

    private static void Give(Player player, Arguments words)
    {
        var (row, totalLevel, count) = (words.Number<int>(), words.Number<int>(), words.Number<int>());
        // This limit holds for the command alone; rewards and Grow call the other Give directly.
        Refusal.Unless(count is > 0 and <= MostAtOnce);
        Give(player, row, totalLevel, count);
    }

    private static void Give(Player player, int row, int totalLevel, int count)
    {
        // Each turn needs an object of its own, because GiveHero writes the id into it and keeps
        // it in the roster.
        for (var i = 0; i < count; i++) player.GiveHero(OwnedHero.At(row, totalLevel));
    }

    private static void MarkSeen(Player player, BadgeCleared seen)
    {
        foreach (var hero in seen.Badge == RedDotType.HeroToggle ? player.Heroes() : []) hero.IsNew = false;
    }
}
