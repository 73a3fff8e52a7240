namespace Tessaroon.Protocol
{
    using msg;

    /// <summary>The state of a building that researches formulas and works on batches of one of them. Times are in milliseconds.</summary>
    public interface IWorkshopMessage
    {
        DCommonBuilding? building { get; set; }
        List<int> unlockIds { get; }
        int researchId { get; set; }
        long researchLeftTime { get; set; }

        /// <summary>The formula of the batch.</summary>
        int buildId { get; set; }

        long leftTime { get; set; }

        /// <summary>The finished units that wait to be collected.</summary>
        int ReadyCount { get; }
    }
}

namespace msg
{
    using Tessaroon.Protocol;

    public sealed partial class SCBuildingCraft : IWorkshopMessage
    {
        int IWorkshopMessage.ReadyCount => itemCnt;
    }

    public sealed partial class SCBuildingTrain : IWorkshopMessage
    {
        int IWorkshopMessage.ReadyCount => bonusInfo.Count;
    }
}
