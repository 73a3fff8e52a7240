namespace Tessaroon.Screen;

/// <summary>
/// Collects young garbage in the rest between two frames. Left alone, the runtime does it wherever much is allocated,
/// which is in the very frames that have no time to spare.
/// </summary>
internal sealed class IdleCollector
{
    /// <summary>Well below what the runtime waits for: a heavy frame finds room, and the pause is short.</summary>
    private const int BytesWorthCollecting = 2 << 20;

    /// <summary>Half a frame at sixty a second. The other half holds a collection, unless older garbage is due as well.</summary>
    private const float LightFrame = 1 / 120f;

    private long allocatedBefore;
    private int collectionsBefore;

    /// <param name="workSeconds">Of the frame that has just ended.</param>
    public void Offer(float workSeconds)
    {
        var isDue = GC.CollectionCount(0) == collectionsBefore && GC.GetTotalAllocatedBytes() - allocatedBefore >= BytesWorthCollecting;
        if (isDue && workSeconds <= LightFrame) GC.Collect(0);

        // Whoever has collected, the count of bytes starts anew.
        if (GC.CollectionCount(0) == collectionsBefore) return;
        collectionsBefore = GC.CollectionCount(0);
        allocatedBefore = GC.GetTotalAllocatedBytes();
    }
}
