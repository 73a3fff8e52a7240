namespace Tessaroon.Rows;

/// <summary>Keeps the three lists of a drop template in step.</summary>
internal static class DropTemplates
{
    public static ConfNewDropTemplate With(this ConfNewDropTemplate drop, int rewardType, int id, int count = 1)
    {
        drop.rewardType = [.. drop.rewardType, rewardType];
        drop.rewardId = [.. drop.rewardId, id];
        drop.rewardCount = [.. drop.rewardCount, count];
        return drop;
    }
}
