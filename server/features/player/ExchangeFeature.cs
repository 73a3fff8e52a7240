namespace Tessaroon.Server;

/// <summary>Hands each "do it and take gems for what is missing" to the feature that has registered its type.</summary>
internal sealed class ExchangeFeature : IFeature
{
    public void Register(Registry on) =>
        on.Request<CSExchangeFunc>(Exchange, refused: request => Answer(request, success: false));

    private static void Exchange(Player player, CSExchangeFunc request)
    {
        Refusal.Unless(player.Change.World.Registry.Exchanges.TryGetValue((ExchangeKind)request.funcType, out var exchange));
        player.Push(Answer(request, success: true));
        exchange(player, new ExchangeValues(request.msgParams));
    }

    private static SCExchangeResourcesResult Answer(CSExchangeFunc request, bool success) =>
        new() { funcType = request.funcType, success = success };
}
