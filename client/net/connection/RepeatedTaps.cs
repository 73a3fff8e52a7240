namespace Tessaroon.Client;

/// <summary>Keeps a quick run of taps from asking for the same thing twice.</summary>
/// <remarks>The cover over the screen cannot do that: any message lifts it, also one that comes before the answer.</remarks>
internal sealed class RepeatedTaps
{
    private readonly Dictionary<int, byte[]> latest = [];
    private object? run;

    /// <summary>
    /// To be asked before each request. True if a tap would send what has gone out since its run of taps began. A request whose content
    /// changes from tap to tap, such as a lock, is not the same.
    /// </summary>
    public bool HaveSent(msg_base request)
    {
        var current = (Pointer.Clicking ?? Pointer.Latest)?.Run;
        if (run != current) latest.Clear();
        run = current;

        var body = MessageCodec.Write(request);
        var isSame = latest.TryGetValue(request._msgid(), out var before) && body.AsSpan().SequenceEqual(before);
        latest[request._msgid()] = body;
        return isSame && Pointer.Clicking is not null;
    }
}
