using System.Reflection;

namespace Tessaroon.Client;

/// <summary>Finds the windows and screens by the attributes of their classes.</summary>
public static class WindowRegistry
{
    /// <summary>In the order of their ids.</summary>
    public static IReadOnlyList<RegisteredWindow> All { get; } =
    [
        .. from type in typeof(UIWindow).Assembly.GetTypes()
           where type.IsSubclassOf(typeof(UIWindow))
           from mark in type.GetCustomAttributes<WindowAttribute>()
           orderby mark.Id
           select new RegisteredWindow(type, mark),
    ];

    public static IEnumerable<RegisteredWindow> Windows => All.Where(each => !each.IsScreen);

    public static IEnumerable<RegisteredWindow> Screens => All.Where(each => each.IsScreen);

    /// <summary>By one of its names, in any letter case.</summary>
    public static WindowAttribute? Find(string name) =>
        All.FirstOrDefault(each => each.Names.Contains(name, StringComparer.OrdinalIgnoreCase))?.Mark;

    internal static void Enter(IEnumerable<RegisteredWindow> windows, WindowNavigator navigator)
    {
        foreach (var (type, mark) in windows)
        {
            navigator.RegistWindow(
                mark.Id, type, mark.Template, mark.Template, mark.Modal, mark.TapCloses, mark.Align, mark.ManualCloseOnly, mark.Level);
        }
    }
}
