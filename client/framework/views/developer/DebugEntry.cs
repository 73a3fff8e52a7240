namespace Tessaroon.Client;

/// <summary>One line of the debug panel: an action, a screen or a window.</summary>
/// <param name="Words">All that the search looks through.</param>
internal sealed record DebugEntry(string Group, int? Id, string Name, string Remark, string Words, Action Run)
{
    public static IEnumerable<DebugEntry> All() =>
        Actions().OrderBy(entry => entry.Name, StringComparer.Ordinal)
            .Concat(Rows("Screens", WindowRegistry.Screens, id => ScreenManager.ShowScreen(id)))
            .Concat(Rows("Windows", WindowRegistry.Windows, id => WindowManager.Navigator.ShowWindow(id)));

    /// <summary>Each of the typed words stands somewhere in it, in any order.</summary>
    public bool Matches(string search) => search.Split(' ').All(word => Words.Contains(word, StringComparison.OrdinalIgnoreCase));

    public bool IsCalled(string search) => search == $"{Id}" || search.Equals(Name, StringComparison.OrdinalIgnoreCase);

    private static IEnumerable<DebugEntry> Actions() =>
        from action in MarkedMethods.Of<DebugActionAttribute>(typeof(DebugEntry).Assembly)
        let name = action.Mark.Name
        select new DebugEntry("Actions", null, name, "", name, () => action.Method.CreateDelegate<Action>()());

    private static IEnumerable<DebugEntry> Rows(string heading, IEnumerable<RegisteredWindow> windows, Action<int> show) =>
        from window in windows
        let mark = window.Mark
        let modal = mark.Modal ? " · modal" : ""
        let remark = $"level {mark.Level}{modal}"
        select new DebugEntry(heading, mark.Id, mark.Name, remark, $"{string.Join(' ', window.Names)} {remark}", () => show(mark.Id));
}
