namespace Tessaroon.Client;

/// <summary>Server messages that a tutorial step holds back until their moment has come.</summary>
public static class GuideMsgIntercept
{
    public static List<InterceptMsg> msgList => Singleton<Held>.Instance.Messages;

    /// <summary>Delivers them in order; true when there were any. What is held meanwhile waits for the next release.</summary>
    public static bool CheckReleaseMsg()
    {
        var held = msgList.ToArray();
        Clear();
        foreach (var (id, message) in held) MsgHandler.RealCall(id, message);
        return held.Length > 0;
    }

    public static void Clear() => msgList.Clear();

    /// <summary>One held message.</summary>
    public readonly record struct InterceptMsg(int msgId, msg_base msg);

    private sealed class Held : ISessionState
    {
        public List<InterceptMsg> Messages { get; } = [];

        public void OnSessionEnded() => Messages.Clear();
    }
}
