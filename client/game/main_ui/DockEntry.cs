using System.Reflection;

namespace Tessaroon.Client;

/// <summary>What one button of the dock shows, and the id of the window or screen that it opens.</summary>
public sealed record DockEntry(string Icon, string Label, int Badge, int Window)
{
    /// <summary>One for each <see cref="DockButtonAttribute"/> in the game.</summary>
    public static IReadOnlyList<DockEntry> OfFeatures { get; } =
    [
        .. from type in typeof(DockEntry).Assembly.GetExportedTypes()
           where type.IsSubclassOf(typeof(UIWindow))
           from button in type.GetCustomAttributes<DockButtonAttribute>()
           let id = type.GetCustomAttributes<WindowAttribute>().First().Id
           orderby button.Rank
           select new DockEntry(button.Icon, button.Label, button.Badge, id),
    ];

    public void Open()
    {
        if (ScreenManager.HasWindow(Window)) ScreenManager.ShowScreen(Window);
        else WindowManager.ShowWindow(Window);
    }

    /// <summary>Makes a window ahead of its first opening. A screen is too large to keep on the chance.</summary>
    public void Prepare()
    {
        if (WindowManager.HasWindow(Window)) WindowManager.PreInitWindow(Window);
    }
}
