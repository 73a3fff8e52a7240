namespace Tessaroon.Server.Tests;

public sealed class FeatureTests : IDisposable
{
    private readonly TestServer server = Bakery.Open();

    [Fact]
    public void A_request_is_answered_and_then_the_update_names_only_what_changed()
    {
        var ada = server.LogIn();

        Assert.True(ada.Ask<SCItemUse>(Bakery.Order(100)).result);
        Assert.Equal("""{"diamond":0}""", MessageJson.Write(ada.Expect<SCHumanUpdate>().human!));
        Assert.Equal("0,100", Orders(server.LogIn()));
    }

    [Theory]
    [InlineData(101, RefusalKeys.NotEnough)]
    [InlineData(-5, RefusalKeys.NotNow)]
    [InlineData(Bakery.Burnt, RefusalKeys.ServerFault)]
    public void A_request_that_is_refused_or_fails_leaves_no_trace_but_a_tip(int loaves, string tip)
    {
        var ada = server.LogIn();

        Assert.Equal(tip, ada.Ask<SCInformMsg>(Bakery.Order(loaves)).content);
        Assert.False(ada.Expect<SCItemUse>().result);
        server.Wait(TimeSpan.FromHours(2));
        ada = server.LogIn();
        Assert.Equal(("0", 100, 600), (Orders(ada), ada.Human.diamond, ada.Human.food));
    }

    [Fact]
    public void A_message_that_no_frame_holds_fails_its_change_and_the_connection_stays()
    {
        var ada = server.LogIn();

        var answer = server.Local.Command($$"""send ada SCInformMsg {"content":"{{new string('x', FrameCutter.LongestFrame)}}"}""");

        Assert.Contains("does not fit into a frame", answer);
        Assert.Empty(ada.Drain());
    }

    [Fact]
    public void A_timer_outlives_the_server_and_rings_once()
    {
        server.LogIn().Ask<SCItemUse>(Bakery.Order(7));
        server.Restart(TimeSpan.FromMinutes(59));
        Assert.Equal(600, server.LogIn().Human.food);

        server.Restart(TimeSpan.FromMinutes(1));
        Assert.Equal(607, server.LogIn().Human.food);

        server.Restart(TimeSpan.FromDays(1));
        Assert.Equal(607, server.LogIn().Human.food);
    }

    [Fact]
    public void A_failing_timer_is_logged_once_and_the_next_one_rings()
    {
        var ada = server.LogIn();
        ada.Send(Bakery.Order(1, oven: 2));
        ada.Send(Bakery.Order(2));
        ada.Drain();
        server.Wait(TimeSpan.FromHours(1));
        server.Wait(TimeSpan.FromHours(1));

        Assert.Equal(602, ada.Drain().OfType<SCHumanUpdate>().Last().human!.food);
        server.OnlyLogLine();
    }

    [Fact]
    public void A_feature_that_is_newer_than_the_player_equips_them_at_the_next_login()
    {
        List<IFeature> features = [];
        using var growing = new TestServer(options => options with { Features = features });
        growing.LogIn();
        features.Add(new Bakery());
        growing.Restart();
        var ada = growing.LogIn();

        Assert.Equal(("0", 100), (Orders(ada), ada.Human.diamond));
    }

    [Theory]
    [InlineData(5, 10, 0)]
    [InlineData(6, 11, 6)]
    [InlineData(63, 20, 60)]
    public void Energy_comes_back_without_losing_the_minutes_that_have_begun(int minutes, int energy, int countedFrom)
    {
        var start = server.LogIn().Human.timeCreate;
        server.Command("give ada energy -30");
        server.Restart(TimeSpan.FromMinutes(minutes));
        var human = server.LogIn().Human;

        Assert.Equal((energy, start + (countedFrom * TimeSpan.MillisecondsPerMinute)), (human.pveEnergy, human.addPveEnergyTime));
    }

    [Fact]
    public void Energy_stops_at_its_maximum_but_new_levels_give_more()
    {
        var ada = server.LogIn();
        server.Wait(TimeSpan.FromDays(3));
        Assert.Equal(41, ada.Drain().OfType<SCHumanUpdate>().First().human!.pveEnergy);

        server.Command("give ada experience 80");
        var update = ada.Drain().OfType<SCHumanUpdate>().Single().human!;
        Assert.Equal((3, 5, 41 + 42 + 43, 120), (update.level, update.exp, update.pveEnergy, update.diamond));
    }

    [Fact]
    public void Items_are_added_changed_and_removed()
    {
        var ada = server.LogIn();
        Array.ForEach([2, 1, -3], count => server.Command($"item ada {ItemIds.Coffee} {count}"));

        Assert.Equal(2, ada.Expect<SCItemChange>().add.Single().count);
        Assert.Equal(3, ada.Expect<SCItemChange>().mod.Single().count);
        Assert.Equal([ItemIds.Coffee], ada.Expect<SCItemChange>().del);
    }

    public void Dispose() => server.Dispose();

    private static string Orders(RawClient player) => player.InitialData.OfType<SCInform>().Single().content!;
}
