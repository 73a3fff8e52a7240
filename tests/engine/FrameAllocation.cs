namespace Tessaroon.Engine.Tests;

/// <summary>Measures what frames allocate.</summary>
public static class FrameAllocation
{
    /// <summary>
    /// The bytes of two seconds of frames, after everything has had time to grow its buffers. The least of three measurements, since the runtime
    /// itself allocates now and then.
    /// </summary>
    public static long BytesOfFrames(this Host host)
    {
        host.Settle();
        host.StepSeconds(4);
        return Enumerable.Range(0, 3).Min(_ =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            host.StepSeconds(2);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        });
    }
}
