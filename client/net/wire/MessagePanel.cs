namespace Tessaroon.Client;

/// <summary>F3: the latest messages of both connections, the newest at the bottom.</summary>
public sealed class MessagePanel : Component
{
    private const int LongestLine = 150;
    private const float LineHeight = 38, Margin = 24;
    private const string SentColour = "#FFD45E", ReceivedColour = "#7FD6FF";

    private readonly List<Text> lines = [];
    private MessageTrace trace = null!;
    private Transform back = null!;
    private bool isStale = true;

    [Scene("developer/messages")]
    public static void Scene(SceneContext scene)
    {
        msg_base[] messages =
        [
            new CSLogin { loginStr = "never shown", language = "en" },
            new SCSessionId { sessionId = "never shown" },
            new SCLoginResult { resultCode = 1, token = "never shown" },
            new SCInitFinish(),
            new CSZChatSendMessage { roomType = 1, content = "Good morning, <b>everybody</b>! Is there any breakfast left for me?" },
        ];
        foreach (var message in messages) MessageTrace.Instance.Add(new(message.GetType().Name[0] == 'C', message._msgid(), message));
        var panel = new SceneObject(nameof(MessagePanel), scene.Root.Transform);
        panel.Transform.Stretch();
        panel.Add<MessagePanel>();
    }

    protected override void OnAwake()
    {
        trace = MessageTrace.Instance;
        trace.Added += OnAdded;
        back = new SceneObject("Back", Transform).Add(new Image { Colour = DeveloperKeys.Backdrop, Touchable = false }).Transform;
    }

    protected override void OnDestroy() => trace.Added -= OnAdded;

    protected override void OnLateFrame()
    {
        if (!isStale) return;
        isStale = false;
        string[] texts = trace.Latest.Count == 0 ? ["No messages yet"] : [.. trace.Latest.Reverse().Select(Describe)];
        while (lines.Count < texts.Length) lines.Add(NewLine(lines.Count));
        for (var i = 0; i < texts.Length; i++) lines[i].Value = texts[i];
        back.Place(new(0, 0), new(1, 0), new(0.5f, 0), default, new(0, texts.Length * LineHeight + Margin));
    }

    private static string Describe(MessageTrace.Entry entry)
    {
        var members = entry.ToString().Split(' ', 2).ElementAtOrDefault(1) ?? "";
        var name = entry.IsSent ? $"<color={SentColour}>→ {entry.Name}" : $"<color={ReceivedColour}>← {entry.Name}";
        return $"{name}</color> {Markup.Escape(string.Concat(members.EnumerateRunes().Take(LongestLine)))}";
    }

    private void OnAdded(MessageTrace.Entry entry) => isStale = true;

    private Text NewLine(int fromBottom)
    {
        var line = new Text { Style = new() { Size = 26 }, Alignment = Alignment.Left, Overflow = TextOverflow.Ellipsis };
        new SceneObject("Line", back).Add(line).Transform
            .Place(new(0, 0), new(1, 0), new(0.5f, 0), new(0, Margin / 2 + fromBottom * LineHeight), new(-2 * Margin, LineHeight));
        return line;
    }
}
