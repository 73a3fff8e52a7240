using System.Net;
using System.Net.Http.Json;

namespace Tessaroon.Server.Tests;

/// <summary>A player who can order, and a store that reports what it is told to.</summary>
public abstract class ShopTest : IDisposable
{
    private static readonly HttpClient Store = new();

    protected ShopTest() => Ada = Server.LogIn();

    protected TestServer Server { get; } = new();

    protected RawClient Ada { get; private set; }

    public void Dispose()
    {
        Server.Dispose();
        Assert.All(Server.Log, line => Assert.Contains("refused", line));
    }

    protected DHuman LogInAgain() => (Ada = Server.LogIn()).Human;

    /// <summary>The answer of that class, whatever else comes with it.</summary>
    protected T Answer<T>(msg_base request)
        where T : msg_base
    {
        Ada.Drain();
        Ada.Send(request);
        return Ada.Drain().OfType<T>().Single();
    }

    protected SCRequestOrderId Order(int pack) => Answer<SCRequestOrderId>(new CSRequestOrderId { platform = 1, productSn = pack });

    protected HttpStatusCode Report(object report) =>
        Store.Send(new(HttpMethod.Post, $"http://{LocalServer.Host}:{Server.Local.WebPort}/store/paid")
        {
            Content = new StringContent(JsonContent.Create(report).ReadAsStringAsync().Result),
        }).StatusCode;

    protected HttpStatusCode Pay(SCRequestOrderId order, decimal amount, long? player = null) =>
        Report(new { humanId = $"{player ?? Ada.Human.id}", order.orderId, productSn = $"{order.productSn}", amount });
}
