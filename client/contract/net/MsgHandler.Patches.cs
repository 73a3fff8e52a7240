namespace Tessaroon.Client;

public static partial class MsgHandler
{
    /// <summary>Adds a handler of the patch, which takes the id away from the game's own.</summary>
    public static void RegIL(int msgid, Action<object> func)
    {
        ForgetAtEnd();
        lock (Gate)
        {
            ilDict[msgid] = ilDict.GetValueOrDefault(msgid) - func + func;
            Dict.Remove(msgid);
        }
    }

    public static void UnRegIL(int msgid, Action<object> func)
    {
        lock (Gate)
        {
            if (ilDict.ContainsKey(msgid)) ilDict[msgid] -= func;
        }
    }

    public static bool ContainsIn(int inMsg) => InMsgSet.Contains(inMsg);
}
