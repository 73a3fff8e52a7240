namespace Tessaroon.Server;

/// <summary>The stored side of <see cref="Resources"/>; features go through that class, which tells the client.</summary>
internal sealed class Wallet : IPossession
{
    public Dictionary<int, long> Amounts { get; set; } = [];

    /// <summary>For each energy that is not full, the time from which its next unit is counted.</summary>
    public Dictionary<int, long> RefillingSince { get; set; } = [];
}
