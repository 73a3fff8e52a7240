using System.Collections.Frozen;
using System.Reflection;

namespace Tessaroon.Client;

/// <summary>Knows who handles which message id. Bodies are parsed on the receiving threads; all else belongs to the main thread.</summary>
public static partial class MsgHandler
{
    private static readonly Lock Gate = new();
    private static readonly Dictionary<int, Action<msg_base>> Dict = [];
    private static readonly Dictionary<int, Action<object>?> ilDict = [];
    private static readonly HashSet<int> OutMsgSet = [];
    private static readonly HashSet<int> InMsgSet = [];
    private static bool isInUse;

    public static FrozenDictionary<int, string> MsgDefDic { get; } =
        typeof(MsgDef).GetFields().ToFrozenDictionary(constant => (int)constant.GetRawConstantValue()!, constant => constant.Name);

    /// <summary>Replaces the handler that the id had.</summary>
    public static void Reg(int msgid, Action<msg_base> func)
    {
        ForgetAtEnd();
        lock (Gate) Dict[msgid] = func;
    }

    /// <summary>Removes the handler of the id, whichever it is.</summary>
    public static void UnReg(int msgid, Action<msg_base>? func = null)
    {
        lock (Gate) Dict.Remove(msgid);
    }

    public static void RegWaiting(int outMsg, int inMsg)
    {
        ForgetAtEnd();
        OutMsgSet.Add(outMsg);
        InMsgSet.Add(inMsg);
    }

    public static void UnRegWaiting(int outMsg, int inMsg)
    {
        OutMsgSet.Remove(outMsg);
        InMsgSet.Remove(inMsg);
    }

    public static bool ContainsOut(int outMsg) => OutMsgSet.Contains(outMsg);

    /// <summary>Null, without a look at the body, when the game does not handle the id.</summary>
    /// <exception cref="MessageFormatException">The body cannot be read.</exception>
    public static msg_base? ParseMessage(int msgid, ReadOnlySpan<byte> body) => Find(msgid) is null ? null : MsgParser.Parse(msgid, body);

    /// <summary>The same for the patch. One that brings no parser of its own gets the game's contracts.</summary>
    public static object? ParseILMesage(int msgid, ReadOnlySpan<byte> body)
    {
        lock (Gate)
        {
            if (!ilDict.ContainsKey(msgid)) return null;
        }

        return hotMgr.MsgParserMethod is { } parser
            ? parser.Invoke(null, [msgid, new MemoryStream(body.ToArray())])
            : MsgParser.Parse(msgid, body);
    }

    public static void Call(int msgid, msg_base msg) => RealCall(msgid, msg);

    public static void RealCall(int msgid, msg_base msg)
    {
        Note("[MsgHandler]============[RecvMsg]:", new(IsSent: false, msgid, msg));
        if (Find(msgid) is { } handler) handler(msg);
        else Log($"[MsgHandler]============[Msg Not Register]{msgid}");
    }

    public static void CallIL(int msgid, object msg)
    {
        Action<object>? handlers;
        lock (Gate) handlers = ilDict.GetValueOrDefault(msgid);
        if (handlers is null) return;
        Note("[MsgHandler]============[RecvILsg]:", new(IsSent: false, msgid, msg as msg_base));
        handlers(msg);
    }

    /// <summary>Takes note of a request that has been sent.</summary>
    public static void SendCall(int msgid, msg_base msg)
    {
        Note("[MsgHandler]============[SendMsg]:", new(IsSent: true, msgid, msg));
        if (ContainsOut(msgid)) CommonEvent.ShowWaitingWithTimeout?.Invoke(10, () => Net.Send(msg, true));
    }

    public static string GetMsgdef(int msgid) => MsgDefDic.GetValueOrDefault(msgid) ?? $"{msgid}";

    /// <summary>Battles send so much that they are left out.</summary>
    public static void Log(string content)
    {
        if (!BattleManager.Instance.IsInBattle) Client.Log.Info(content);
    }

    internal static void DropHandlersOf(Assembly patch)
    {
        lock (Gate)
        {
            ilDict.Clear();
            foreach (var (id, _) in Dict.Where(each => each.Value.Method.Module.Assembly == patch).ToList()) Dict.Remove(id);
        }
    }

    private static void Note(string heading, MessageTrace.Entry entry)
    {
        if (Client.Log.ShowLog) Log(heading + entry.Name);
        MessageTrace.Instance.Add(entry);
    }

    private static Action<msg_base>? Find(int msgid)
    {
        lock (Gate) return Dict.GetValueOrDefault(msgid);
    }

    private static void ForgetAtEnd()
    {
        if (isInUse) return;
        isInUse = true;
        Singletons.AtEnd(() =>
        {
            lock (Gate)
            {
                Dict.Clear();
                ilDict.Clear();
            }

            OutMsgSet.Clear();
            InMsgSet.Clear();
            isInUse = false;
        });
    }
}
