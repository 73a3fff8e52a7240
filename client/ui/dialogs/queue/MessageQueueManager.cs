namespace Tessaroon.Client;

/// <summary>Holds pop-ups back until the player stands on the bare home screen, and shows them one at a time by priority.</summary>
public sealed class MessageQueueManager : Singleton<MessageQueueManager>, ISessionState
{
    private const int FramesToPop = 2;

    private readonly List<Entry> messageList = [];
    private readonly List<Entry> delayList = [];

    /// <summary>Already out of the queue, and kept for its data until the next check.</summary>
    private Entry? shown;

    /// <summary>The player stands on the home screen with nothing open, and neither leaves it nor goes on to a window there.</summary>
    internal static bool IsCityBare =>
        ScreenManager.IsOpen(ScreenType.HOME_SCREEN) && WindowManager.CurrentWindow < 0 && !BlackTransitionsManager.IsLeavingScreen
        && !Instance.IsWindowComing;

    /// <summary>A window is about to open on the next screen. It would close a pop-up that came before it.</summary>
    public bool IsWindowComing { get; set; }

    public void AddMessage(MessageQueueType type, bool isCheck, params object?[]? data) => AddMessage((int)type, isCheck, data);

    /// <summary>A type waits once, or once for each different data if its pop-up shows the data.</summary>
    public void AddMessage(int type, bool isCheck, params object?[]? data)
    {
        if (!Enqueue(new(type, data ?? []))) Log.Info($"#Error#contains this type, ==={type}");
        if (isCheck) CheckMessageQueue(0);
    }

    public void RemoveMessage(MessageQueueType type) => RemoveMessage((int)type);

    public void RemoveMessage(int type) => messageList.RemoveAll(entry => entry.Type == type);

    public bool IsContainKey(MessageQueueType type) => IsContainKey((int)type);

    public bool IsContainKey(int type) => FirstOf(type) is not null;

    /// <summary>Asks for the next pop-up. Windows call this when they close.</summary>
    public void CheckMessageQueue(int exitWindow)
    {
        shown = null;
        if (GuideManager.Instance.IsGuide) return;
        foreach (var entry in delayList) Enqueue(entry);
        delayList.Clear();
        EngineUtil.SetFrameOut(FramesToPop, Pop);
    }

    /// <summary>Shows this one at once, whatever is open, if it waits with data.</summary>
    public void CheckMessageQueue(MessageQueueType msgType) => CheckMessageQueueById((int)msgType);

    public void CheckMessageQueueById(int type)
    {
        if (FirstOf(type) is { Data.Length: > 0 } entry) Show(entry);
    }

    [Uncalled]
    public bool MessageTip(MessageQueueType type) => MessageTip((int)type);

    /// <returns>Whether it was dealt with. One that was not is tried again at the next check.</returns>
    public bool MessageTip(int type)
    {
        var entry = shown?.Type == type ? shown : FirstOf(type);
        EventHelper.Do(() => PopUps.Show((MessageQueueType)type, entry?.Data ?? []));
        return true;
    }

    public new void Clear()
    {
        messageList.Clear();
        shown = null;
    }

    void ISessionState.OnSessionEnded()
    {
        Clear();
        delayList.Clear();
        IsWindowComing = false;
    }

    /// <param name="other">Of the same type.</param>
    private static bool LooksLike(Entry entry, Entry other) =>
        !PopUps.ShowsItsData((MessageQueueType)entry.Type) || entry.Data.SequenceEqual(other.Data);

    private Entry? FirstOf(int type) => messageList.Find(entry => entry.Type == type);

    private bool Enqueue(Entry entry)
    {
        if (messageList.Exists(other => other.Type == entry.Type && LooksLike(other, entry))) return false;
        messageList.Insert(messageList.FindLastIndex(other => other.Type <= entry.Type) + 1, entry);
        return true;
    }

    private void Pop()
    {
        // A window that closes and the bare city both ask. What came first may still be on its way from the server.
        if (shown is not null || GuideManager.Instance.IsGuide || !IsCityBare) return;
        while (messageList is [var first, ..] && !Show(first)) delayList.Add(first);
    }

    private bool Show(Entry entry)
    {
        messageList.Remove(entry);
        shown = entry;
        TipManager.Instance.CloseTips();
        return MessageTip(entry.Type);
    }

    private sealed record Entry(int Type, object?[] Data);
}
