namespace Tessaroon.Client;

// Notifications and analytics are only kept, for the debug panel: nothing about the player leaves this machine.
internal sealed partial class StandInActivity
{
    private const int KeptEvents = 100, ListedEvents = 12;

    private readonly SortedDictionary<int, string> dailyPushes = [];

    /// <summary>The pending notifications by id.</summary>
    public SortedDictionary<int, (string Text, int Seconds)> Pushes { get; } = [];

    /// <summary>The latest analytics events, the oldest first.</summary>
    public Queue<(string Key, string Payload)> Events { get; } = [];

    /// <summary>Null for a call that is no report and no notification.</summary>
    private Action? ReportWork(string method, object?[] arguments) => (method, arguments) switch
    {
        ("SDKLocalPush", [int id, int, string, string text, int seconds]) => () => Pushes[id] = (text, seconds),
        ("SDKCancelLocalPush", [int id]) => () => Pushes.Remove(id),
        ("SDKCancelAllLocalPush", []) => Pushes.Clear,
        ("SDKStartLocalPushEveryDay", [int hour, int minutes, int, string, string text, int id]) =>
            () => dailyPushes[id] = $"Daily at {hour:00}:{minutes:00}: {text}",
        ("SDKCancelLocalPushEveryDay", [int id]) => () => dailyPushes.Remove(id),
        ("SDKCancelAllLocalPushEveryDay", [int]) => dailyPushes.Clear,
        ("SDKSendGameEvent", [.., string key, string payload, _, _, _, _]) => () => Keep(key, payload),
        ("SDKSubmitRoleInfo", [.., int code, _, _, _]) => () => Keep($"role_{code}", ""),
        _ => null,
    };

    /// <summary>They are withdrawn whenever the game is in front, so the sheet offers to plan them as if it were left now.</summary>
    [DebugAction("Notifications")]
    private static void ListPushes()
    {
        var once = Instance.Pushes.Values.Select(push => $"In {TimeSpan.FromSeconds(push.Seconds)}: {push.Text}");
        PlatformSheet.ShowTexts("Notifications", Lines(once.Concat(Instance.dailyPushes.Values)), ("Plan them now", PlanAndList));

        static void PlanAndList()
        {
            LocalNotifactionManager.Instance.Clear();
            LocalNotifactionManager.Instance.SetLocalNotifation();
            ListPushes();
        }
    }

    [DebugAction("Analytics events")]
    private static void ListEvents() => PlatformSheet.ShowTexts("Events", Lines(
        Instance.Events.TakeLast(ListedEvents).Select(each => CommonUtil.StringTruncat($"{each.Key} {each.Payload}", 56, "…"))));

    private static string Lines(IEnumerable<string?> lines) =>
        string.Join("<br>", lines.DefaultIfEmpty("None.").Select(line => Markup.Escape(line ?? "")));

    private void Keep(string key, string payload)
    {
        Events.Enqueue((key, payload));
        if (Events.Count > KeptEvents) Events.Dequeue();
    }
}
