namespace Tessaroon.Server;

/// <summary>Where an alliance stands between wars, and which war it is in.</summary>
internal sealed class WarClock
{
    /// <summary>Of the time without a war. In one, its <see cref="War.Stage"/> counts.</summary>
    public AllianceWarStage Stage { get; set; }

    public long Ends { get; set; }

    /// <summary>Nobody shortens the rest after a war by switching wars off and on.</summary>
    public long RestsUntil { get; set; }

    /// <summary>The <see cref="War.Host"/> of the war that the alliance is in; else 0.</summary>
    public long Host { get; set; }
}
