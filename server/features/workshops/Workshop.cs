namespace Tessaroon.Server;

/// <summary>What a forge, a lodge or a camp is doing: one research or one batch, until its result is collected.</summary>
internal sealed class Workshop
{
    public int ResearchSn { get; set; }

    public int BatchSn { get; set; }

    /// <summary>The unfinished units of the batch.</summary>
    public int Units { get; set; }

    /// <summary>The length of one unit, in milliseconds.</summary>
    public long UnitTime { get; set; }

    /// <summary>When the research or the unit in hand is finished.</summary>
    public long Due { get; set; }

    /// <summary>The item or the hero's row of each finished unit.</summary>
    public List<int> Ready { get; set; } = [];

    internal bool IsInUse => ResearchSn > 0 || BatchSn > 0;

    internal long BatchEnd => Units > 0 ? Due + ((Units - 1) * UnitTime) : 0;

    public long ResearchLeft(long now) => ResearchSn > 0 ? Math.Max(0, Due - now) : 0;

    public long BatchLeft(long now) => Math.Max(0, BatchEnd - now);
}
