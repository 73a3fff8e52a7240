namespace Tessaroon.Client;

/// <summary>What one connection has received and the main thread has not taken yet.</summary>
internal sealed class Inbox
{
    private const int MostBytes = 4 << 20;

    /// <summary>The memory that an empty message takes.</summary>
    private const int Overhead = 128;

    private readonly ThreadSafeQueue<MsgWrap> waiting = new();
    private int bytes;

    public int Count => waiting.Count;

    /// <summary>The receiver then pauses, so that a server that floods us fills its own buffers and not our memory.</summary>
    public bool IsFull => Volatile.Read(ref bytes) > MostBytes;

    public void Add(MsgWrap message)
    {
        Interlocked.Add(ref bytes, message.Size + Overhead);
        waiting.Enqueue(message);
    }

    public bool TryTake(out MsgWrap message)
    {
        if (!waiting.Dequeue(out message)) return false;
        Interlocked.Add(ref bytes, -message.Size - Overhead);
        return true;
    }

    public void Clear()
    {
        while (TryTake(out _)) { }
    }
}
