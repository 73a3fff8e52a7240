namespace Tessaroon.Server.Tests;

public sealed class FeatureTests() : ServerTest(new Bakery())
{
    [Fact]
    public void A_request_is_answered_and_then_the_update_names_only_what_changed()
    {
        Ada.Send(Bakery.Order(100));

        Assert.True(Ada.Expect<SCItemUse>().result);
        Assert.Equal("""{"diamond":0}""", MessageJson.Write(Ada.Expect<SCHumanUpdate>().human!));
        Assert.Equal("0,100", Orders(LogInAgain()));
    }

    [Theory]
    [InlineData(101, RefusalKeys.NotEnough)]
    [InlineData(-5, RefusalKeys.NotNow)]
    [InlineData(Bakery.Burnt, RefusalKeys.ServerFault)]
    public void A_request_that_is_refused_or_fails_leaves_no_trace_but_a_tip(int loaves, string tip)
    {
        Ada.Send(Bakery.Order(loaves));

        Assert.Equal(tip, Ada.Expect<SCInformMsg>().content);
        Assert.False(Ada.Expect<SCItemUse>().result);
        Server.Wait(TimeSpan.FromHours(2));
        LogInAgain();
        Assert.Equal(("0", 100, 600), (Orders(Ada), Ada.Human.diamond, Ada.Human.food));
        Assert.Contains(loaves == Bakery.Burnt ? "failed" : "refused", Server.TakeLogLine());
    }

    [Fact]
    public void A_message_that_no_frame_holds_fails_its_change_and_the_connection_stays()
    {
        var answer = Server.Local.Command($$"""send ada SCInformMsg {"content":"{{new string('x', FrameCutter.LongestFrame)}}"}""");

        Assert.Contains("does not fit into a frame", answer);
        Assert.Empty(Ada.Drain());
    }

    [Fact]
    public void A_timer_outlives_the_server_and_rings_once()
    {
        Ask(Bakery.Order(7));
        Server.Restart(TimeSpan.FromMinutes(59));
        Assert.Equal(600, LogInAgain().Human.food);

        Server.Restart(TimeSpan.FromMinutes(1));
        Assert.Equal(607, LogInAgain().Human.food);

        Server.Restart(TimeSpan.FromDays(1));
        Assert.Equal(607, LogInAgain().Human.food);
    }

    [Fact]
    public void A_failing_timer_is_logged_once_and_the_next_one_rings()
    {
        Ada.Send(Bakery.Order(1, oven: 2));
        Ada.Send(Bakery.Order(2));
        Ada.Drain();
        Server.Wait(TimeSpan.FromHours(1));
        Server.Wait(TimeSpan.FromHours(1));

        Assert.Equal(602, Ada.Drain().OfType<SCHumanUpdate>().Last().human!.food);
        Assert.Contains("failed", Server.TakeLogLine());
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
        var start = Ada.Human.timeCreate;
        Server.Command("give ada energy -31");
        Server.Restart(TimeSpan.FromMinutes(minutes));
        var human = LogInAgain().Human;

        Assert.Equal((energy, start + (countedFrom * TimeSpan.MillisecondsPerMinute)), (human.pveEnergy, human.addPveEnergyTime));
    }

    [Fact]
    public void Energy_stops_at_its_maximum_but_new_levels_give_more()
    {
        Server.Command("give ada energy -1");
        Ada.Drain();
        Server.Wait(TimeSpan.FromDays(3));
        Assert.Equal(41, Ada.Drain().OfType<SCHumanUpdate>().First().human!.pveEnergy);

        Server.Command("give ada experience 80");
        var update = Ada.Drain().OfType<SCHumanUpdate>().Single().human!;
        Assert.Equal((3, 5, 41 + 42 + 43, 120), (update.level, update.exp, update.pveEnergy, update.diamond));
    }

    [Fact]
    public void Items_are_added_changed_and_removed()
    {
        foreach (var count in new[] { 2, 1, -3 }) Server.Command($"item ada {ItemIds.Coffee} {count}");

        Assert.Equal(2, Ada.Expect<SCItemChange>().add.Single().count);
        Assert.Equal(3, Ada.Expect<SCItemChange>().mod.Single().count);
        Assert.Equal([ItemIds.Coffee], Ada.Expect<SCItemChange>().del);
    }

    private static string Orders(RawClient player) => player.InitialData.OfType<SCInform>().Single().content!;
}
