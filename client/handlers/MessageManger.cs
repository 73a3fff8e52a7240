using System.Reflection;

namespace Tessaroon.Client;

/// <summary>Owns one of each server message handler and registers them with <see cref="MsgHandler"/>.</summary>
public static class MessageManger
{
    /// <summary>A patch may add to it before <see cref="Init"/>.</summary>
    public static List<IMessageHandler> RegersterList => State.Instance.Handlers;

    /// <summary>From the id of a request to that of its answer. Only a patch adds any.</summary>
    public static Dictionary<int, int> MessageWaitingPairs => State.Instance.Pairs;

    /// <summary>Runs before every login; a second call replaces the registrations and doubles none.</summary>
    public static void Init()
    {
        foreach (var handler in RegersterList) EventHelper.Do(handler.Register);
        foreach (var (request, answer) in MessageWaitingPairs) MsgHandler.RegWaiting(request, answer);
        hotMgr.appdomain?.Invoke(hotMgr.EntryClass, "InitMessageManager");
    }

    public static void Dispose()
    {
        if (State.Existing is null) return;
        foreach (var handler in RegersterList) EventHelper.Do(handler.UnRigester);
        foreach (var (request, answer) in MessageWaitingPairs) MsgHandler.UnRegWaiting(request, answer);
        hotMgr.appdomain?.Invoke(hotMgr.EntryClass, "DisposeMessageManager");
    }

    /// <summary>Takes out what a patch has left registered, and gives the ids that it had taken back to the game's handlers.</summary>
    internal static void DropHandlersOf(Assembly patch)
    {
        MsgHandler.DropHandlersOf(patch);
        if (State.Existing is null) return;
        foreach (var handler in RegersterList.FindAll(each => each.GetType().Assembly == patch))
        {
            EventHelper.Do(handler.UnRigester);
            RegersterList.Remove(handler);
        }

        foreach (var handler in RegersterList) EventHelper.Do(handler.Register);
    }

    private sealed class State : Singleton<State>
    {
        public Dictionary<int, int> Pairs { get; } = [];

        public List<IMessageHandler> Handlers { get; } = [.. Implementations.Of<MessageHandler>()];
    }
}
