using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>Keeps the C library of Linux from holding on to the memory of decoded pictures.</summary>
public static unsafe class NativeHeap
{
    private const int MmapThreshold = -3;

    /// <summary>
    /// Left to itself it raises this size with each large block that is freed, and every worker thread then keeps some 10 MB.
    /// </summary>
    private const int GivenBackFrom = 256 << 10;

    /// <summary>Less than most pictures have, and more than most texts.</summary>
    private const int SlowFrom = 32 << 10;

    private delegate int SetOption(int option, int value);

    public static void GiveLargeBlocksBack() => CLibrary.Find<SetOption>("mallopt")?.Invoke(MmapThreshold, GivenBackFrom);

    /// <summary>
    /// Leaves the block of a picture to another thread: giving it back can take a millisecond while workers are filling new ones.
    /// </summary>
    internal static void Free(void* block, int bytes)
    {
        if (bytes < SlowFrom) NativeMemory.Free(block);
        else ThreadPool.UnsafeQueueUserWorkItem(static address => NativeMemory.Free((void*)address), (nint)block, preferLocal: false);
    }
}
