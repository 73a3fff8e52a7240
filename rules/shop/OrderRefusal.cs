namespace Tessaroon.Rules;

/// <summary>The <c>ret</c> of <c>SCRequestOrderId</c>.</summary>
public enum OrderRefusal
{
    NotOnSale = 1,
    LimitReached = 2,

    /// <summary>The store takes no orders just now, or none from this player.</summary>
    Closed = 3,

    // This server has no pack that sells out.
    SoldOut = 4,
    SoldOutToo = 5,
}
