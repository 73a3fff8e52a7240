/*
 * Lays the latest log lines over the game as red text. Show and ClearScreen change the shared list
 * under its lock and raise a flag; Draw, called from OnFrame, turns the list into the label's text
 * and builds the panel the first time it is needed. So Show itself touches no scene object, and
 * many lines in one frame cost one redraw.
 */
namespace Tessaroon.Client;

public sealed partial class OutLog
{
    public const int SHOW_LINE_NUM = 30;

    private readonly List<string> shown = [];
    private bool hasNews;
    private Text? label;

    public static void Show(params ReadOnlySpan<object?> values)
    {
        if (instance is not { } log) return;
        lock (log.shown)
        {
            if (log.shown is [.., not ""]) log.shown.Add("");
            log.shown.AddRange(GetString(values).Split('\n'));
            // Separators count too: 28 lines, a blank one and 3 new ones make 32, so the oldest 2
            // go.
            log.shown.RemoveRange(0, Math.Max(log.shown.Count - SHOW_LINE_NUM, 0));
            log.hasNews = true;
        }
    }

    /// <summary>Whether the latest lines lie over the game.</summary>
    public static void SetShown(bool isShown)
    {
        if (instance is not { } log) return;
        log.m_logOnScreen = isShown;
        log.label?.Transform.Parent!.SceneObject.Active = isShown;
    }

    public static void ClearScreen()
    {
        if (instance is not { } log) return;
        lock (log.shown)
        {
            log.shown.Clear();
            log.hasNews = true;
        }
    }

    private void Draw()
    {
        lock (shown)
        {
            // While hidden the flag stays set, so what came meanwhile is drawn in the first frame
            // after SetShown(true).
            if (!hasNews || !m_logOnScreen) return;
            hasNews = false;
            (label ??= BuildPanel()).Value = Markup.Escape(string.Join('\n', shown));
        }
    }

    // Without theme or pictures: it has to work when they do not.
    private Text BuildPanel()
    {
        var panel = new SceneObject("Lines", Transform);
        panel.Add(new Canvas { Order = Toast.Order });
        panel.Add<HitTester>();
        var style = new TextStyle { Size = 26, Colour = Colour.Parse("#FF0000") };
        var lines = new SceneObject("Text", panel.Transform)
            .Add(new Text { Style = style, Alignment = Alignment.TopLeft, Touchable = false });
        lines.Transform.SizeDelta = Display.Size - new Vector2(40, 200);
        // Read only here, so a later change does nothing once the panel is built.
        if (!m_enableDebugBtn) return lines;

        var clear = new SceneObject("Clear", panel.Transform).Add(new Text { Style = style, Value = "Clear", Touchable = true });
        clear.Transform.LocalPosition = Display.CanvasToScreen(default) * new Vector2(-1, 1) + new Vector2(70, -50);
        clear.SceneObject.Add<Button>().Clicked += ClearScreen;
        return lines;
    }
}
