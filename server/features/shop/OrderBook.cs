namespace Tessaroon.Server;

/// <summary>A player's latest orders, and what they have paid in all.</summary>
internal sealed class OrderBook
{
    private const int KeptOfEach = 50;

    public List<Order> Orders { get; set; } = [];

    public decimal TotalPaid { get; set; }

    /// <summary>Forgets the oldest. Paid orders have places of their own, since asking for a new one costs nothing.</summary>
    public void Add(Order order)
    {
        var paid = Orders.Where(each => each.IsPaid).TakeLast(KeptOfEach);
        var unpaid = Orders.Where(each => !each.IsPaid).Append(order).TakeLast(KeptOfEach);
        Orders = [.. paid, .. unpaid];
    }
}
