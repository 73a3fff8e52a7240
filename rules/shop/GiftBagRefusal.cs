namespace Tessaroon.Rules;

/// <summary>The <c>ret</c> of <c>SCBuyDiamondGiftbag</c>.</summary>
public enum GiftBagRefusal
{
    SoldOut = 2,
    Unknown = 3,

    // This server explains in a tip what an account may not do, and its bags never end.
    Over = 4,
    NoRight = 6,
}
