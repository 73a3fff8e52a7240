/*
 * Builds a heading and a grid of buttons for each group of scene names, and calls open with the
 * chosen one. Show makes the objects anew each time, while wanted and scrolled outlive them and
 * restore the search and the place. Filter switches entries on and off as the search changes;
 * clicks and a submitted search both end in Open.
 */
namespace Tessaroon.Engine;

/// <summary>Lists the scenes by group. It remembers the search and the place in the list while a scene is shown.</summary>
internal sealed class SceneBrowser(IReadOnlyCollection<string> names, Action<string> open)
{
    private const string View = "Developer/SceneBrowser";

    [Child("Window/Search")] private readonly TextInput search = null!;
    [Child("Window/List")] private readonly ScrollView list = null!;
    [Child("Window/List/Viewport/Content/Heading")] private readonly SceneObject heading = null!;
    [Child("Window/List/Viewport/Content/Group")] private readonly SceneObject group = null!;
    [Child("Window/Entry")] private readonly SceneObject entry = null!;

    private readonly List<(SceneObject Heading, SceneObject Group)> groups = [];
    private string wanted = "";
    private Vector2 scrolled;

    public void Show(SceneContext scene)
    {
        scene.Show(View).Bind(this);
        // The fields now point into the new view. Pairs from an earlier showing must go, or Filter
        // would still work on them.
        groups.Clear();
        foreach (var members in names.GroupBy(name => name.Contains('/') ? name[..name.IndexOf('/')] : "").OrderBy(each => each.Key))
        {
            var title = heading.Copy(list.Content);
            var grid = group.Copy(list.Content);
            title.Get<Text>()!.Value = SceneAttribute.Capitalised(members.Key);
            groups.Add((title, grid));
            foreach (var name in members) AddEntry(name, grid);
        }

        search.Value = wanted;
        // Called by hand, after the entries exist, because Changed has no handler from here yet.
        Filter(wanted);
        search.Changed += Filter;
        // Opens the first match in the order of names; without a match Open gets null and does
        // nothing.
        search.Submitted += _ => Open(names.FirstOrDefault(Matches));
        search.TakeFocus();
        list.Content!.AnchoredPosition = scrolled;
    }

    private void AddEntry(string name, SceneObject grid)
    {
        var button = entry.Copy(grid.Transform);
        // Filter matches this full name, so a search for "city" keeps "city/building", though its
        // label reads only "building".
        button.Name = name;
        button.GetBelow<Text>()!.Value = name[(name.IndexOf('/') + 1)..];
        button.Get<Button>()!.Clicked += () => Open(name);
    }

    private bool Matches(string name) => name.Contains(wanted, StringComparison.OrdinalIgnoreCase);

    private void Filter(string text)
    {
        wanted = text;
        foreach (var (title, grid) in groups)
        {
            var entries = grid.Transform.Children.ToArray().Select(child => child.SceneObject).ToList();
            foreach (var each in entries) each.Active = Matches(each.Name);
            grid.Active = entries.Exists(each => each.Active);
            title.Active = grid.Active && title.Get<Text>()!.Value != "";
        }
    }

    private void Open(string? name)
    {
        if (name is null) return;
        scrolled = list.Content!.AnchoredPosition;

        // Not from inside the click, which would pull the button away under its own event.
        MainThread.Post(list, () => open(name));
    }
}
