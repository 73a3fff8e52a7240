using System.Net;
using System.Text.Json;

namespace Tessaroon.Server;

/// <summary>Where the test store reports a payment. It counts as paid exactly if this answers 200, so nobody pays for nothing.</summary>
internal static class Till
{
    public static string AddressOf(World world) => $"{world.Site}/store/paid";

    /// <exception cref="InvalidDataException">The body is no report.</exception>
    public static WebAnswer Take(World world, byte[] body)
    {
        var report = Read(body);
        try
        {
            world.RunDueTimers();
            world.Transact(change => StoreFeature.Settle(change, report));
            return WebAnswer.Empty(HttpStatusCode.OK);
        }
        catch (Refusal)
        {
            world.Options.Log("store: refused: the report fits no order that can be granted");
            return WebAnswer.Empty(HttpStatusCode.Conflict);
        }
    }

    private static StoreReport Read(byte[] body)
    {
        try
        {
            return JsonSerializer.Deserialize<StoreReport>(body, JsonSerializerOptions.Web) ?? throw new JsonException();
        }
        catch (JsonException)
        {
            throw new InvalidDataException("the body is no report of a payment");
        }
    }
}
