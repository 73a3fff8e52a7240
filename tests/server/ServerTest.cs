namespace Tessaroon.Server.Tests;

/// <summary>
/// A test with a server of its own, on which Ada has just come into a new city. At the end the server's log may hold refusals, but
/// nothing else that the test has not taken.
/// </summary>
public abstract class ServerTest : IDisposable
{
    /// <inheritdoc cref="TestServer.With"/>
    protected ServerTest(IFeature? feature = null, bool hasTutorial = false)
    {
        Server = TestServer.With(feature, hasTutorial);
        Ada = Server.LogIn();
    }

    /// <inheritdoc cref="TestServer.Web"/>
    protected static HttpClient Web => TestServer.Web;

    protected TestServer Server { get; }

    protected RawClient Ada { get; set; }

    public void Dispose()
    {
        Server.Dispose();

        // Games of other tests may still look for their own server, which had this port before.
        Assert.All(Server.Log.Where(line => !Server.IsAboutStranger(line)), line => Assert.Contains("refused", line));
    }

    /// <summary>The text key of the message that floats over the game, if there is one.</summary>
    protected static string? Tip(List<msg_base> messages) =>
        messages.OfType<SCInformMsg>().SingleOrDefault(tip => tip.channel == 2)?.content;

    /// <summary>The player's goods as the last of the messages has them.</summary>
    protected static DHuman Purse(List<msg_base> messages) => messages.OfType<SCHumanUpdate>().Last().human!;

    /// <inheritdoc cref="RawClient.Ask(msg_base)"/>
    protected List<msg_base> Ask(msg_base request) => Ada.Ask(request);

    /// <inheritdoc cref="RawClient.Ask{T}(msg_base)"/>
    protected T Ask<T>(msg_base request)
        where T : msg_base => Ada.Ask<T>(request);

    /// <summary>Lets seconds pass and gives all that they bring.</summary>
    protected List<msg_base> After(double seconds) => After(TimeSpan.FromSeconds(seconds));

    protected List<msg_base> After(TimeSpan time)
    {
        Server.Wait(time);
        return Ada.Drain();
    }

    /// <summary>Ada then has only what the server has kept.</summary>
    protected RawClient LogInAgain() => Ada = Server.LogIn();
}
