namespace Tessaroon.Game.Tests;

// Texts are read without their mark-up.
public sealed partial class TestPlayer
{
    private const float SecondsToAppear = 5;

    private readonly HashSet<DriftLine> tipsSeen = [];

    /// <summary>The floating messages since the latest action, also the faded ones. The texts of one are joined by a space.</summary>
    public List<string> Tips { get; } = [];

    /// <summary>The dialog of the connections and the start, while it is shown.</summary>
    public SceneObject? Dialog => TipManager.Instance.Shown(TipsType.Dialog);

    private static IEnumerable<string> OpenWindows => LayerManager.UIRootObject is null
        ? []
        : WindowManager.Navigator.ActiveWindows.Select(id => $"{id} {WindowManager.GetWindow(id)?.ViewRoot?.Name}");

    /// <summary>What a text key says in the game's language.</summary>
    public string Words(string key, params object[] values) => Sight.Plain(LanguageManager.Instance.GetLanguageText(key, values)!);

    /// <summary>All texts that are shown, on the whole stage or within one object.</summary>
    public string[] Texts(SceneObject? within = null) => [.. Sight.Texts(within).Select(Sight.Words).Where(words => words != "")];

    /// <summary>The texts at and below a path, joined by "|".</summary>
    public string Text(string path, string? beside = null, int? index = null) => string.Join('|', Texts(Find(path, beside, index)));

    /// <summary>Whether a shown text contains these words right now.</summary>
    public bool Sees(string words) => Texts().Any(text => text.Contains(words, StringComparison.Ordinal));

    /// <summary>Whether anything at this path is shown right now.</summary>
    public bool Shows(string path) => Sight.At(path).Any(Sight.IsShown);

    /// <summary>Plays on until a shown text contains these words.</summary>
    public void AwaitText(string words, float seconds = 60) => Until(() => Sees(words), seconds, $"the text \"{words}\"");

    /// <summary>Plays on until the <see cref="Dialog"/> is shown, which must say the text of this key.</summary>
    public void AwaitDialog(string key)
    {
        Until(() => Dialog is not null, what: $"the dialog {key}");
        Assert.Contains(Words(key), Texts(Dialog));
    }

    /// <summary>The one shown object at a path. Of several, one that is not covered counts first.</summary>
    /// <param name="path">Names from anywhere in the tree downwards. Steps may be left out, as in "Window_Bag/Use".</param>
    /// <param name="beside">Of several, the one that stands nearest in the tree to this text, such as the name in its row.</param>
    /// <param name="index">Of several, this one in reading order.</param>
    public SceneObject Find(string path, string? beside = null, int? index = null)
    {
        var target = ByPath(path, beside, index);
        Until(() => target.Shown().Count > (index ?? 0), SecondsToAppear, target.Name);
        return Single(target, target.Reachable() is [_, ..] reachable && index is null ? reachable : target.Shown())!;
    }

    /// <summary>Waits until a window is open and has sprung up, and gives its root.</summary>
    public SceneObject Window(int id)
    {
        Until(() => WindowManager.IsOpen(id), SecondsToAppear, $"window {id}");
        Settle();
        return WindowManager.GetWindow(id)!.ViewRoot!;
    }

    /// <summary>Opens a window past its door, for a test that is not about the way there.</summary>
    public SceneObject Open(int id, object? data = null)
    {
        Do(() => WindowManager.ShowWindow(id, data));
        return Window(id);
    }

    /// <summary>Lets a closing movement end first.</summary>
    public bool IsOpen(int id)
    {
        Pass(0.5f);
        return WindowManager.IsOpen(id);
    }

    private SceneObject? Single(Target target, List<SceneObject> found)
    {
        if (target.Index is { } index) return found.ElementAtOrDefault(index);
        if (found.Count > 1) Fail($"{target.Name} is not one thing. Say more of its path, beside or index:\n{string.Join('\n', found)}");
        return found.SingleOrDefault();
    }

    private void NoteTips()
    {
        if (LayerManager.UIRootObject is null) return;
        foreach (var line in LayerManager.GetLayerContainer(LayerType.TipLayer).SceneObject.GetAllBelow<DriftLine>())
        {
            if (tipsSeen.Add(line)) Tips.Add(string.Join(' ', line.SceneObject.GetAllBelow<Text>().Select(Sight.Words)).Trim());
        }
    }
}
