namespace Tessaroon.Server;

/// <summary>A player's latest orders, oldest first, and what they have paid in all.</summary>
internal sealed class OrderBook
{
    public List<Order> Orders { get; set; } = [];

    public decimal TotalPaid { get; set; }
}
