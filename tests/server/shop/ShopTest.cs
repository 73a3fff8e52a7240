using System.Net;
using System.Net.Http.Json;

namespace Tessaroon.Server.Tests;

/// <summary>A player who can order, and a store that reports what it is told to.</summary>
public abstract class ShopTest : ServerTest
{
    protected SCRequestOrderId Order(int pack) => Ask<SCRequestOrderId>(new CSRequestOrderId { platform = 1, productSn = pack });

    protected HttpStatusCode Report(object report) =>
        Web.Send(new(HttpMethod.Post, $"{Server.Site}/store/paid")
        {
            Content = new StringContent(JsonContent.Create(report).ReadAsStringAsync().Result),
        }).StatusCode;

    protected HttpStatusCode Pay(SCRequestOrderId order, decimal amount, long? player = null) =>
        Report(new { humanId = $"{player ?? Ada.Human.id}", order.orderId, productSn = $"{order.productSn}", amount });
}
