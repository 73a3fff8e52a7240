namespace Tessaroon.Client;

/// <summary>The record of a forge or a lodge.</summary>
internal sealed class CraftRecord(SCBuildingCraft message) : WorkshopRecord
{
    public SCBuildingCraft Message => message;

    public override int BuildingId => message.building!.buildingId;

    public override List<int> UnlockIds => message.unlockIds;

    public override int ResearchId { get => message.researchId; set => message.researchId = value; }

    public override long ResearchLeftTime { get => message.researchLeftTime; set => message.researchLeftTime = value; }

    public override int BuildId { get => message.buildId; set => message.buildId = value; }

    public override long LeftTime { get => message.leftTime; set => message.leftTime = value; }

    public override int ReadyCount => message.itemCnt;
}
