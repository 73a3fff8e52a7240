namespace Tessaroon.Engine.Tests;

/// <summary>Measures what frames allocate.</summary>
public static class FrameAllocation
{
    /// <summary>The bytes of two seconds of frames, after everything has had time to grow its buffers.</summary>
    public static long BytesOfFrames(this Host host)
    {
        host.Settle();
        host.StepSeconds(4);
        var before = GC.GetAllocatedBytesForCurrentThread();
        host.StepSeconds(2);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
