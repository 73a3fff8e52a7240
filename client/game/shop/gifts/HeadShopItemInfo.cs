namespace Tessaroon.Client;

/// <summary>An offer of a decoration for the head picture.</summary>
public sealed class HeadShopItemInfo
{
    public int Sn, Group, GoodsSn, Stall, Location, Price;
    public long TimeStart, TimeEnd;
}
