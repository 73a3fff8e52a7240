using System.Reflection;

namespace Tessaroon.Client;

/// <summary>What stands behind a button of the main interface: when it is offered, and what a tap does.</summary>
/// <param name="Window">The window or screen that it opens, or 0 where the feature decides that at each tap.</param>
public sealed record Door(Action Open, Func<bool> IsOffered, int Badge = 0, int Window = 0)
{
    private const BindingFlags OwnStatics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly (Type Class, Attribute Mark)[] Marks =
    [
        .. from type in typeof(Door).Assembly.GetTypes()
           where !type.IsNested
           from mark in type.GetCustomAttributes<DoorAttribute>(false).Concat<Attribute>(type.GetCustomAttributes<PlacedWidgetAttribute>())
           select (type, mark),
    ];

    /// <summary>Null while no feature has taken the place.</summary>
    public static Door? At(MainPlace place) =>
        Marked<PlacedButtonAttribute>().Where(each => each.Mark.Place == place).Select(each => Of(each.Class, each.Mark)).SingleOrDefault();

    public static Door Of(Type marked, DoorAttribute mark)
    {
        var isOffered = Member<Func<bool>>(marked, mark.Gate) ?? (() => true);
        if (Member<Action>(marked, mark.Opener) is { } opener) return new(opener, isOffered, mark.Badge);
        var id = marked.GetCustomAttributes<WindowAttribute>().FirstOrDefault()?.Id
            ?? throw new InvalidOperationException($"The button of {marked.Name} has neither a window nor an opener");
        return new(() => Show(id), isOffered, mark.Badge, id);
    }

    /// <summary>Makes a window ahead of its first opening. A screen is too large to keep on the chance.</summary>
    public void Prepare()
    {
        if (WindowManager.HasWindow(Window)) WindowManager.PreInitWindow(Window);
    }

    /// <summary>Lets a button open this door, and its child "RedDot" show the badge.</summary>
    public void Serve(GameButton button)
    {
        button.Clicked += Open;
        if (Badge != 0 && button.SceneObject.GetBelow<RedDot>(inactiveToo: true) is { } dot) RedDotManager.Instance.AddPoint(Badge, dot);
    }

    internal static IEnumerable<(Type Class, T Mark)> Marked<T>() where T : Attribute =>
        from each in Marks where each.Mark is T select (each.Class, (T)each.Mark);

    /// <summary>A static property or a static method without parameters, by its name.</summary>
    internal static T? Member<T>(Type marked, string? name) where T : Delegate
    {
        if (name is null) return null;
        var method = marked.GetProperty(name, OwnStatics)?.GetMethod ?? marked.GetMethod(name, OwnStatics, []);
        return (method is null ? null : Delegate.CreateDelegate(typeof(T), method, throwOnBindFailure: false)) as T
            ?? throw new InvalidOperationException($"{marked.Name}.{name} is no static member that fits {typeof(T)}");
    }

    private static void Show(int id)
    {
        if (ScreenManager.HasWindow(id)) ScreenManager.ShowScreen(id);
        else WindowManager.ShowWindow(id);
    }
}
