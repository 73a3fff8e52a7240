namespace Tessaroon.Client;

/// <summary>The latest messages of both connections, for developers. Nothing is formatted until somebody looks.</summary>
public sealed class MessageTrace : Singleton<MessageTrace>
{
    private const int MostKept = 20;

    private readonly Queue<Entry> latest = new(MostKept);

    public event Action<Entry>? Added;

    /// <summary>Oldest first.</summary>
    public IReadOnlyCollection<Entry> Latest => latest;

    internal void Add(Entry entry)
    {
        if (latest.Count == MostKept) latest.Dequeue();
        latest.Enqueue(entry);
        Added.Raise(entry);
    }

    /// <summary>One message. Its text hides the secrets.</summary>
    public readonly record struct Entry(bool IsSent, int Id, msg_base? Message)
    {
        public string Name => MsgHandler.GetMsgdef(Id);

        public override string ToString() => Message?.ToString() ?? Name;
    }
}
