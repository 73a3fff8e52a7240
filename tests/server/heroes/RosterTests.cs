/*
 * Checks which heroes a player has at the start, after a gift, after growing and after a
 * dismissal. The heroes are read from the login messages, so each check after a change needs a new
 * login. The nested Errand feature adds the dismiss command, which passes two ids to TakeHeroes,
 * and reports hero 5 as on an errand.
 */
namespace Tessaroon.Server.Tests;

public sealed class RosterTests() : ServerTest(new Errand())
{
    private const int OnErrand = 5;

    [Fact]
    public void Three_heroes_are_there_from_the_start_and_a_new_one_stays_new_until_he_is_seen()
    {
        Assert.Equal([(1, HeroIds.Basko), (2, HeroIds.Pippa), (3, HeroIds.Maud)], HeroesOf(Ada).Select(hero => (hero.id, hero.confId)));

        Server.Command($"hero ada {HeroIds.Joss} 35 1");
        Server.Restart();
        LogInAgain();
        // The 35 counts levels across the ranks and comes out as level 5 of rank 3.
        Assert.True(HeroesOf(Ada)[3] is { id: 4, rank: 3, level: 5, isNew: true });

        Ask(new CSClearRedPoint { type = 341 });
        Assert.DoesNotContain(HeroesOf(LogInAgain()), hero => hero.isNew);
    }

    [Theory]
    [InlineData("4 6", null)]
    [InlineData("4 9", HeroRefusals.Unknown)]
    [InlineData("6 6", HeroRefusals.Twice)]
    [InlineData("4 5", HeroRefusals.OnErrand)]
    public void Heroes_leave_all_together_or_not_at_all(string ids, string? refusal)
    {
        // Adds the heroes 4, 5 and 6 to the first three. A refusal must leave all six, even where
        // 4 alone could go.
        Server.Command($"hero ada {HeroIds.Odo} 1 3");

        Assert.Contains(refusal ?? "ok", Server.Local.Command($"dismiss ada {ids}"));
        Assert.Equal(refusal is null ? 4 : 6, HeroesOf(LogInAgain()).Count);
    }

    [Fact]
    public void Growing_twice_gives_no_hero_twice()
    {
        Server.Command("grow ada");
        var once = HeroesOf(LogInAgain()).Count;
        Server.Command("grow ada");
        Assert.Equal(once, HeroesOf(LogInAgain()).Count);
    }

    private static List<DContractHero> HeroesOf(RawClient player) => player.InitialData.OfType<SCContractHeroInit>().Single().hero;

    private sealed class Errand : IFeature
    {
        public void Register(Registry on)
        {
            on.HeroDuty(HeroDuties.Errand, _ => [OnErrand]);
            on.Command("dismiss", "ID ID", "", (player, words) => player.TakeHeroes([words.Number<long>(), words.Number<long>()]));
        }
    }
}
