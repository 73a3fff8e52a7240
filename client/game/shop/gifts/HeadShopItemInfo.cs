namespace Tessaroon.Client;

/// <summary>An offer of a decoration for the head picture.</summary>
public sealed class HeadShopItemInfo
{
    public int Sn, Group, GoodsSn, Stall, Location, Price;

    /// <summary>Server time in milliseconds.</summary>
    public long TimeStart, TimeEnd;

    public static HeadShopItemInfo From(DAvatarGiftInfo gift) => new()
    {
        Sn = gift.sn,
        Group = gift.group,
        GoodsSn = gift.goodsSn,
        Stall = gift.stall,
        Location = gift.location,
        Price = gift.price,
        TimeStart = gift.timeStart,
        TimeEnd = gift.timeEnd,
    };
}
