namespace Tessaroon.Engine;

/// <summary>Keeps the C library of Linux from holding on to the memory of decoded pictures.</summary>
public static class NativeHeap
{
    private const int MmapThreshold = -3;

    /// <summary>
    /// Left to itself it raises this size with each large block that is freed, and every worker thread then keeps some 10 MB.
    /// </summary>
    private const int GivenBackFrom = 256 << 10;

    private delegate int SetOption(int option, int value);

    public static void GiveLargeBlocksBack() => CLibrary.Find<SetOption>("mallopt")?.Invoke(MmapThreshold, GivenBackFrom);
}
