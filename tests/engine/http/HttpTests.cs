/*
 * Sends real requests to a listener on the loopback address and checks the state in which a call
 * ends. A test first queues a raw reply with Answer, if it wants one, and then lets Finish send
 * the request and step the host until the call is done. Without Answer the connection is still
 * taken up by the system but nobody speaks, which is what the time-out tests need.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tessaroon.Engine.Tests;

public sealed class HttpTests : EngineTest
{
    /// <summary>
    /// Port 0 lets the system choose a free port, so Address is meaningful only after Start.
    /// </summary>
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public HttpTests() => listener.Start();

    private string Address => $"http://{listener.LocalEndpoint}/";

    public override void Dispose()
    {
        listener.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// A 404 is a finished exchange with a readable body, but no success. In the third case 9 bytes
    /// are promised and 3 come before the socket closes; that is an error, and the partial text is
    /// withheld.
    /// </summary>
    [Theory]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nhi", HttpState.Finished, true, "hi")]
    [InlineData("HTTP/1.1 404 No\r\nContent-Length: 4\r\n\r\ngone", HttpState.Finished, false, "gone")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\ncut", HttpState.Error, false, "")]
    [InlineData("nonsense\r\n\r\n", HttpState.Error, false, "")]
    public void An_answer_ends_in_its_named_state(string answer, HttpState state, bool succeeded, string text)
    {
        Answer(answer);
        var call = Finish(new(Address));
        Assert.Equal((state, succeeded, text), (call.State, call.Succeeded, call.Text));
    }

    [Fact]
    public void A_silent_server_runs_into_the_total_time_out() =>
        Assert.Equal(HttpState.TimedOut, Finish(new(Address) { TotalTimeout = 0.1f }).State);

    /// <summary>
    /// The listener never answers the TLS greeting, and the handshake counts as part of connecting.
    /// </summary>
    [Fact]
    public void A_handshake_that_never_ends_runs_into_the_connect_time_out() =>
        Assert.Equal(HttpState.ConnectionTimedOut, Finish(new(Address.Replace("http", "https")) { ConnectTimeout = 0.1f }).State);

    [Fact]
    public void Even_a_senseless_address_fails_only_in_a_later_frame() =>
        Assert.Equal(HttpState.Error, Finish(new("file:///etc/passwd")).State);

    /// <summary>
    /// Seven bytes in fragments of three give 3, 3 and 1; the short rest must be delivered too.
    /// </summary>
    [Fact]
    public void A_download_comes_in_fragments()
    {
        var fragments = new List<string>();
        Answer("HTTP/1.1 200 OK\r\nContent-Length: 7\r\n\r\nabcdefg");
        var call =
            Finish(new(Address) { FragmentSize = 3, OnFragment = (_, piece) => fragments.Add(Encoding.ASCII.GetString(piece.Span)) });
        Assert.Equal(["abc", "def", "g"], fragments);
        Assert.Equal(1, call.Progress);
    }

    [Fact]
    public void A_call_ends_with_its_owner_and_tells_nobody()
    {
        var owner = new SceneObject("Owner");
        var call = Http.Get(owner, Address, _ => Assert.Fail("The owner is gone"));
        owner.DestroyNow();
        Host.StepUntil(() => call.IsDone);
        Assert.Equal(HttpState.Aborted, call.State);
    }

    /// <summary>
    /// Checks for every call made through it that it is not done when Send returns and that the
    /// callback has come exactly once by the end.
    /// </summary>
    private HttpCall Finish(HttpRequest request)
    {
        var endings = 0;
        var call = Http.Send(Host, request, _ => endings++);
        Assert.False(call.IsDone);
        Host.StepUntil(() => call.IsDone);
        Assert.Equal(1, endings);
        return call;
    }

    private void Answer(string answer) => Task.Run(async () =>
    {
        using var socket = await listener.AcceptSocketAsync();
        // The request is read before the reply, since closing a socket with unread data can reset
        // the connection and lose the answer. Leaving the block closes the socket, which is what
        // cuts the short body off.
        await socket.ReceiveAsync(new byte[4096]);
        await socket.SendAsync(Encoding.ASCII.GetBytes(answer));
    });
}
