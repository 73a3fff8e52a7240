namespace Tessaroon.Client;

/// <summary>A received message on its way from the receiving thread to the main thread.</summary>
public readonly record struct MsgWrap(int msgid, msg_base? msg = null, object? hotMsg = null)
{
    public const int MainProject = 0;
    public const int HotProject = 1;

    public int type => msg is null ? HotProject : MainProject;

    /// <summary>The number by which a reconnect names this message; 0 if the server does not keep it.</summary>
    public int Sequence { get; init; }

    /// <summary>The length of its frame.</summary>
    public int Size { get; init; }
}
