namespace Tessaroon.Server.Tests;

public sealed class RosterTests : IDisposable
{
    private const int OnErrand = 5;

    private readonly TestServer server = new(options => options with { Features = [new Dismissal()] });

    public void Dispose() => server.Dispose();

    [Fact]
    public void Three_heroes_are_there_from_the_start_and_a_new_one_stays_new_until_he_is_seen()
    {
        var ada = server.LogIn();
        Assert.Equal([(1, HeroIds.Basko), (2, HeroIds.Pippa), (3, HeroIds.Maud)], HeroesOf(ada).Select(hero => (hero.id, hero.confId)));

        server.Command($"hero ada {HeroIds.Joss} 35 1");
        server.Restart();
        ada = server.LogIn();
        Assert.True(HeroesOf(ada)[3] is { id: 4, rank: 3, level: 5, isNew: true });

        ada.Send(new CSClearRedPoint { type = 341 });
        ada.Drain();
        Assert.DoesNotContain(HeroesOf(server.LogIn()), hero => hero.isNew);
    }

    [Theory]
    [InlineData("4 6", null)]
    [InlineData("4 9", HeroRefusals.Unknown)]
    [InlineData("6 6", HeroRefusals.Twice)]
    [InlineData("4 5", HeroRefusals.OnErrand)]
    public void Heroes_leave_all_together_or_not_at_all(string ids, string? refusal)
    {
        server.LogIn();
        server.Command($"hero ada {HeroIds.Odo} 1 3");

        Assert.Contains(refusal ?? "ok", server.Local.Command($"dismiss ada {ids}"));
        Assert.Equal(refusal is null ? 4 : 6, HeroesOf(server.LogIn()).Count);
    }

    [Fact]
    public void Growing_twice_gives_no_hero_twice()
    {
        server.LogIn();
        server.Command("grow ada");
        var once = HeroesOf(server.LogIn()).Count;
        server.Command("grow ada");
        Assert.Equal(once, HeroesOf(server.LogIn()).Count);
    }

    private static List<DContractHero> HeroesOf(RawClient player) => player.InitialData.OfType<SCContractHeroInit>().Single().hero;

    private sealed class Dismissal : IFeature
    {
        public void Register(Registry on)
        {
            on.HeroDuty(HeroDuties.Errand, _ => [OnErrand]);
            on.Command("dismiss", "ID ID", "", (player, words) => player.TakeHeroes([words.Number<long>(), words.Number<long>()]));
        }
    }
}
