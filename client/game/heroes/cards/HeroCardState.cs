namespace Tessaroon.Client;

/// <summary>How a card stands in its context: blocked for a reason or free, marked as chosen, and with which small buttons.</summary>
internal readonly record struct HeroCardState(
    HeroCardBlock? Reason = null, bool IsMarked = false, bool ShowsInfo = false, bool ShowsTakeOff = false);
