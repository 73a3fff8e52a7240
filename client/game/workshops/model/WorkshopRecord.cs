namespace Tessaroon.Client;

/// <summary>The server's latest word on a forge or a camp, and the countdown that goes with it.</summary>
public sealed class WorkshopRecord(IWorkshopMessage message)
{
    public IWorkshopMessage Message => message;

    public BuildingTimeData Time { get; internal set; } = new();

    public int BuildingId => message.building!.buildingId;

    public bool ResearchRuns => message is { researchId: > 0, researchLeftTime: > 0 };

    public bool BatchRuns => message is { buildId: > 0, leftTime: > 0 };

    /// <summary>The formula that occupies the building, or 0.</summary>
    public int FormulaInHand => message.researchId > 0 ? message.researchId : Math.Max(0, message.buildId);

    public int SecondsLeft => Math.Max(0, Time.endTime - Math.Max(Time.startTime, PlayerInfoModel.Instance.CurrentTimestamp));

    public bool HasResult => message is { researchId: > 0, researchLeftTime: 0 } or { buildId: > 0, leftTime: 0 } or { ReadyCount: > 0 };
}
