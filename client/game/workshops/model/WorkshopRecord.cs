namespace Tessaroon.Client;

/// <summary>The server's record of a forge or a camp, under the names that both share, and the countdown that goes with it.</summary>
public abstract class WorkshopRecord
{
    public BuildingTimeData Time { get; internal set; } = new();

    public abstract int BuildingId { get; }

    public abstract List<int> UnlockIds { get; }

    public abstract int ResearchId { get; set; }

    /// <summary>In milliseconds, when the server last spoke of it; so is <see cref="LeftTime"/>.</summary>
    public abstract long ResearchLeftTime { get; set; }

    /// <summary>The formula of the batch.</summary>
    public abstract int BuildId { get; set; }

    public abstract long LeftTime { get; set; }

    /// <summary>The finished units that wait to be collected.</summary>
    public abstract int ReadyCount { get; }

    public bool ResearchRuns => ResearchId > 0 && ResearchLeftTime > 0;

    public bool BatchRuns => BuildId > 0 && LeftTime > 0;

    /// <summary>The formula that occupies the building, or 0.</summary>
    public int FormulaInHand => ResearchId > 0 ? ResearchId : Math.Max(0, BuildId);

    public int SecondsLeft => Math.Max(0, Time.endTime - Math.Max(Time.startTime, PlayerInfoModel.Instance.CurrentTimestamp));

    public bool HasResult => (ResearchId > 0 && ResearchLeftTime == 0) || (BuildId > 0 && LeftTime == 0) || ReadyCount > 0;
}
