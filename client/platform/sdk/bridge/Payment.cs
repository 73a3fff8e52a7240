namespace Tessaroon.Client;

/// <summary>What the store needs to take money for an order.</summary>
public sealed record Payment(
    string UserId, string ProductId, string GoodsName, string MarkMsg, double Amount, string NotifyUrl, string Currency, string Uid)
{
    /// <inheritdoc cref="HelpSeeker.Arguments"/>
    public object?[] Arguments => [UserId, ProductId, GoodsName, MarkMsg, Amount, NotifyUrl, Currency, Uid];
}
