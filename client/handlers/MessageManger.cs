namespace Tessaroon.Client;

/// <summary>Owns one of each server message handler and registers them with <see cref="MsgHandler"/>.</summary>
public static class MessageManger
{
    private const string PatchEntry = "hot.hotApp";

    /// <summary>A patch may add to it before <see cref="Init"/>.</summary>
    public static List<IMessageHandler> RegersterList => State.Instance.Handlers;

    /// <summary>From the id of a request to that of its answer. Only a patch adds any.</summary>
    public static Dictionary<int, int> MessageWaitingPairs => State.Instance.Pairs;

    /// <summary>Runs before every login; a second call replaces the registrations and doubles none.</summary>
    public static void Init()
    {
        foreach (var handler in RegersterList) EventHelper.Do(handler.Register);
        foreach (var (request, answer) in MessageWaitingPairs) MsgHandler.RegWaiting(request, answer);
        hotMgr.appdomain?.Invoke(PatchEntry, "InitMessageManager");
    }

    public static void Dispose()
    {
        if (State.Existing is null) return;
        foreach (var handler in RegersterList) EventHelper.Do(handler.UnRigester);
        foreach (var (request, answer) in MessageWaitingPairs) MsgHandler.UnRegWaiting(request, answer);
        hotMgr.appdomain?.Invoke(PatchEntry, "DisposeMessageManager");
    }

    private sealed class State : Singleton<State>
    {
        public Dictionary<int, int> Pairs { get; } = [];

        public List<IMessageHandler> Handlers { get; } =
        [
            .. typeof(MessageManger).Assembly.GetTypes()
                .Where(type => type.IsSubclassOf(typeof(MessageHandler)) && !type.IsAbstract)
                .OrderBy(type => type.Name, StringComparer.Ordinal)
                .Select(type => (IMessageHandler)Activator.CreateInstance(type)!),
        ];
    }
}
