using System.Net;
using System.Net.Sockets;
using System.Text;
using static Tessaroon.Client.WebRequestContextStatus;

namespace Tessaroon.Client.Tests;

public sealed class PlainHttpTests : ClientTest
{
    private const string Head = "HTTP/1.1 200 OK\r\nContent-Length: 5\r\n\r\n";

    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly List<WebRequestContextStatus> statuses = [];
    private Socket? peer;

    public PlainHttpTests() => listener.Start();

    private string Address => $"http://{listener.LocalEndpoint}/";

    public override void Dispose()
    {
        peer?.Dispose();
        listener.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData("HTTP/1.1 404 No\r\nContent-Length: 0\r\n\r\n", WebErrorStatus.ProtocolError)]
    [InlineData("nonsense\r\n\r\n", WebErrorStatus.ServerProtocolViolation)]
    [InlineData(Head + "cut", WebErrorStatus.ConnectionClosed)]
    [InlineData("", WebErrorStatus.Timeout)]
    public void A_failure_has_its_kind_and_is_reported_once(string answer, WebErrorStatus kind)
    {
        var context = Request(new() { URL = Address, Timeout = answer == "" ? 10_000 : 1_000_000 });
        Answer(answer);
        if (answer == "") Host.StepSeconds(10.1f);
        else peer!.Shutdown(SocketShutdown.Send);
        Host.StepUntil(() => context.Status == Error);
        Host.StepSeconds(11);
        Assert.Equal(kind, context.ErrorStatus);
        Assert.Contains($"请求错误:{kind}", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_body_may_take_longer_than_the_time_out()
    {
        var context = Request(new() { URL = Address, Method = "PUT", Timeout = 60_000, HeaderKeys = ["X-A"], HeaderValues = ["b"] });
        Assert.Matches("(?s)^PUT / .*X-A: b", Answer(Head));
        Host.StepUntil(() => context.Status == Response);
        Host.StepSeconds(61);
        peer!.Send("hello"u8);
        Host.StepUntil(() => context.Status == Finished);
        Assert.Equal([Init, WaitResponse, Response, Finished], statuses);
        Assert.Equal((5, "hello"), (context.Response!.Expected, Encoding.UTF8.GetString(context.ResponseData!.Bytes)));
    }

    [Fact]
    public void A_request_stopped_at_its_head_says_nothing_more()
    {
        var context = Request(new() { URL = Address, Timeout = 60_000 });
        context.OnStatusChange += _ => HttpRequestManager.Instance.StopResponse(context);
        Answer(Head + "hello");
        Host.StepUntil(() => context.Status == StopResponse);
        Host.StepSeconds(61);
        Assert.Equal([Init, WaitResponse, Response, StopResponse], statuses);
    }

    [Fact]
    public void A_streamed_body_ends_with_an_empty_chunk()
    {
        var chunks = new List<string>();
        var message = HttpMessage.RequestHttpReturnByte(
            Address, "GET", true, null, bytes => chunks.Add(Encoding.UTF8.GetString(bytes)), null);
        Answer(Head + "hello");
        Host.StepUntil(() => message.RequestContext.Status == Finished);
        Assert.Equal(["hello", ""], chunks);
    }

    [Fact]
    public void A_senseless_address_is_an_error_and_no_exception()
    {
        HttpMessage? failed = null;
        var message = HttpMessage.RequestHttp("no address", HttpMethods.Post, [1], null, each => failed = each);
        Assert.Null(failed);
        Host.StepUntil(() => failed == message);
        Assert.Equal(2, TakeErrors().Length);
    }

    private WebRequestContext Request(WebRequestData data)
    {
        var context = new WebRequestContext { RequestData = data, OnStatusChange = each => statuses.Add(each.Status) };
        HttpRequestManager.Instance.Request(context);
        return context;
    }

    private string Answer(string text)
    {
        peer = listener.AcceptSocket();
        var request = new byte[4096];
        var length = peer.Receive(request);
        peer.Send(Encoding.ASCII.GetBytes(text));
        return Encoding.ASCII.GetString(request, 0, length);
    }
}
