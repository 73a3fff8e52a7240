namespace Tessaroon.Server;

/// <summary>The stored side of <see cref="Campaign"/>.</summary>
internal sealed class CampaignProgress : IPossession
{
    /// <summary>Levels, lookouts and the fights for areas.</summary>
    public HashSet<int> Won { get; set; } = [];

    /// <summary>The chapters whose box has been taken.</summary>
    public HashSet<int> Boxes { get; set; } = [];

    /// <summary>Areas up to this one are the player's without a fight. Null until the first login since areas are fought for.</summary>
    public int? KeptAreas { get; set; }
}
