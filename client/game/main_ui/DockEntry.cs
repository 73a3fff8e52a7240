using System.Reflection;

namespace Tessaroon.Client;

/// <summary>What one button of the dock shows and does.</summary>
public sealed record DockEntry(string Icon, string Label, int Badge, Action Open)
{
    /// <summary>One for each <see cref="DockButtonAttribute"/> in the game.</summary>
    public static IReadOnlyList<DockEntry> OfFeatures { get; } =
    [
        .. from type in typeof(DockEntry).Assembly.GetExportedTypes()
           where type.IsSubclassOf(typeof(UIWindow))
           from button in type.GetCustomAttributes<DockButtonAttribute>()
           let id = type.GetCustomAttributes<WindowAttribute>().First().Id
           orderby button.Rank
           select new DockEntry(button.Icon, button.Label, button.Badge, () => Show(id)),
    ];

    private static void Show(int id)
    {
        if (ScreenManager.HasWindow(id)) ScreenManager.ShowScreen(id);
        else WindowManager.ShowWindow(id);
    }
}
