namespace Tessaroon.Server.Tests;

/// <summary>A new player on a server whose clock stands still.</summary>
public abstract class CityTest : IDisposable
{
    protected const int Hall = 1, Pantry = 2, Farm = 3;

    protected CityTest() => Ada = Server.LogIn();

    protected TestServer Server { get; } = new();

    protected RawClient Ada { get; private set; }

    public void Dispose()
    {
        Server.Dispose();
        Assert.All(Server.Log, line => Assert.Contains("refused", line));
    }

    protected static IEnumerable<DCommonBuilding> Buildings(IEnumerable<msg_base> messages) => messages
        .Select(message => message switch
        {
            SCCommonBuilding plain => plain.building,
            SCBuildingResource producer => producer.building,
            SCBuildingCraft forge => forge.building,
            SCBuildingWatchTower tower => tower.building,
            SCBuildingTrain camp => camp.building,
            _ => null,
        })
        .OfType<DCommonBuilding>();

    protected static DHuman Purse(List<msg_base> messages) => messages.OfType<SCHumanUpdate>().Last().human!;

    protected static string? Tip(List<msg_base> messages) =>
        messages.OfType<SCInformMsg>().SingleOrDefault(tip => tip.channel == 2)?.content;

    /// <summary>All that the request brings.</summary>
    protected List<msg_base> Ask(msg_base request)
    {
        Ada.Drain();
        Ada.Send(request);
        return Ada.Drain();
    }

    protected List<msg_base> After(double seconds)
    {
        Server.Wait(TimeSpan.FromSeconds(seconds));
        return Ada.Drain();
    }

    /// <summary>Puts a building there, and gives its id.</summary>
    protected int Put(int plot, int row)
    {
        Server.Command($"put ada {plot} {row}");
        return Buildings(Ada.Drain()).Last(building => building.id == plot).buildingId;
    }

    protected List<msg_base> LogInAgain() => (Ada = Server.LogIn()).InitialData;
}
