using System.Reflection;

namespace Tessaroon.Client;

/// <summary>The listed rows of windows and screens, joined with the classes that name their ids.</summary>
public static partial class WindowRegistry
{
    private static readonly (Type Class, WindowAttribute Mark)[] Marked =
        [.. typeof(UIWindow).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(UIWindow)))
            .SelectMany(type => type.GetCustomAttributes<WindowAttribute>().Select(mark => (type, mark)))];

    /// <summary>In the order of registration. Of two rows with one id the first holds.</summary>
    public static IReadOnlyList<WindowRow> Windows { get; } = Join(ListedWindows(), screens: false);

    public static IReadOnlyList<WindowRow> Screens { get; } = Join(ListedScreens(), screens: true);

    /// <summary>The screens, then each window once.</summary>
    public static IEnumerable<WindowRow> All => Screens.Concat(Windows).DistinctBy(row => row.Id);

    /// <summary>By id, name, class or template, in any letter case.</summary>
    public static WindowRow? Find(string word) => All.FirstOrDefault(row =>
        new[] { $"{row.Id}", row.Name, row.ClassName, row.Template }.Contains(word, StringComparer.OrdinalIgnoreCase));

    /// <summary>False while the id has no class, and would open the plain window that is only meant for developers.</summary>
    public static bool IsBuilt(int id) => Array.Exists(Marked, each => each.Mark.Id == id);

    /// <summary>A row without a class gets the plain one, so that it can be opened, covered and closed all the same.</summary>
    internal static void Enter<TPlain>(IEnumerable<WindowRow> rows, WindowNavigator navigator, string plainTemplate) where TPlain : UIWindow
    {
        foreach (var row in rows)
        {
            var (content, path) = row.Class is null ? (typeof(TPlain), plainTemplate) : (row.Class, row.Template);
            navigator.RegistWindow(
                row.Id, content, row.Template, path, row.Modal, row.TapCloses, row.Align, row.ManualCloseOnly, row.Level);
        }
    }

    private static WindowRow[] Join(WindowRow[] listed, bool screens)
    {
        var marked = Array.FindAll(Marked, each => each.Class.IsSubclassOf(typeof(UIScreen)) == screens);
        var own = marked.Where(each => each.Mark.Template is not null).Select(each => OwnRow(each.Class, each.Mark));
        return [.. listed.Concat(own).Select(row => row with { Class = Array.Find(marked, each => each.Mark.Id == row.Id).Class })];
    }

    private static WindowRow OwnRow(Type type, WindowAttribute mark) =>
        new(mark.Id, type.Name, mark.Template!, mark.Level, mark.Modal, mark.TapCloses, ManualCloseOnly: mark.ManualCloseOnly);
}
