namespace Tessaroon.Client;

/// <summary>Finds and opens any window or screen, runs the actions that features offer, and starts the pre-game loading.</summary>
[View(Template)]
public sealed class DebugPanel : UIView
{
    private const string Template = "Developer/DebugPanel";

    [Child("Window/Search")] private readonly TextInput search = null!;
    [Child("Window/Close")] private readonly Button close = null!;
    [Child("Window/List")] private readonly ScrollView list = null!;
    [Child("Window/List/Viewport/Content/Heading")] private readonly SceneObject heading = null!;
    [Child("Window/List/Viewport/Content/Entry")] private readonly SceneObject entry = null!;
    [Child("Window/Nothing")] private readonly SceneObject nothing = null!;
    [Child("Window/Load")] private readonly Button load = null!;
    [Child("Window/Progress")] private readonly Slider progress = null!;
    [Child("Window/Progress/Text")] private readonly Text progressText = null!;

    private readonly List<(DebugEntry Entry, SceneObject Row, SceneObject Heading)> lines = [];

    public bool IsShown => ViewRoot is { IsDestroyed: false, Active: true };

    /// <summary>The last search is still there, selected, so that typing replaces it.</summary>
    public void Open()
    {
        Load(Template);
        if (!IsLoaded) return;
        Show(LayerManager.GetLayerContainer(LayerType.TopLayer));
        foreach (var line in lines)
            line.Row.Get<DebugRow>()!.MarkOpen(line.Entry.Id is { } id && (WindowManager.IsOpen(id) || ScreenManager.IsOpen(id)));
        search.TakeFocus();
        search.SelectAll();
    }

    /// <summary>Typing always searches, and the field takes Escape, which must not reach the windows below.</summary>
    internal void KeepFocus() => search.TakeFocus();

    protected override void OnInit()
    {
        lines.Clear();
        foreach (var group in DebugEntry.All().GroupBy(each => each.Group))
        {
            var title = heading.Copy(list.Content);
            title.Get<Text>()!.Value = group.Key;
            lines.AddRange(group.Select(each => (each, AddRow(each), title)));
        }

        Filter("");
        search.Changed += Filter;
        search.Submitted += RunBestMatch;
        close.Clicked += () => Hide(dispose: false);
        load.Clicked += StartLoading;
    }

    [Scene("developer/panel")]
    private static void ShowScene(SceneContext scene)
    {
        scene.ShowWindow(WindowType.Window_TwiceNotarize);
        DebugTools.Install().Panel.Open();
    }

    private SceneObject AddRow(DebugEntry shown)
    {
        var row = entry.Copy(list.Content);
        row.Name = shown.Id?.ToString() ?? shown.Name;
        row.Get<DebugRow>()!.Show(shown);
        row.Get<Button>()!.Clicked += () => Run(shown);
        return row;
    }

    private void Filter(string text)
    {
        foreach (var line in lines) line.Row.Active = line.Entry.Matches(text);
        foreach (var group in lines.GroupBy(line => line.Heading)) group.Key.Active = group.Any(line => line.Row.Active);
        nothing.Active = !lines.Exists(line => line.Row.Active);
        list.VerticalPosition = 1;
    }

    private void RunBestMatch(string text)
    {
        var matches = lines.Where(line => line.Row.Active).Select(line => line.Entry).ToList();
        if (text.Trim() != "" && matches is [var first, ..]) Run(matches.Find(each => each.IsCalled(text.Trim())) ?? first);
    }

    private void Run(DebugEntry chosen)
    {
        Hide(dispose: false);
        chosen.Run.Raise();
    }

    private void StartLoading()
    {
        var start = Time.Unscaled;
        load.Interactable = false;
        BeforInGameLoadManager.Instance.Load(
            share => ShowProgress(share, $"{share * 100:0} %"),
            () => ShowProgress(1, $"Loaded in {Time.Unscaled - start:0.00} s"));
    }

    private void ShowProgress(float share, string text)
    {
        if (IsLoaded)
        {
            progress.Value = share;
            progressText.Value = text;
        }
    }
}
