using System.Reflection;

namespace Tessaroon.Client;

/// <summary>Shows a queued pop-up by the method that a feature has marked with a <see cref="PopUpAttribute"/>.</summary>
internal static class PopUps
{
    private static readonly Dictionary<MessageQueueType, MethodInfo> Known = Find();

    /// <summary>Whether the pop-up shows the data it was queued with. The others read their model, so two would look the same.</summary>
    public static bool ShowsItsData(MessageQueueType type) => Known.GetValueOrDefault(type)?.GetParameters().Length > 0;

    /// <summary>Types of which no feature knows are the patch's, if there is one.</summary>
    public static void Show(MessageQueueType type, object?[] data)
    {
        if (!Known.TryGetValue(type, out var method))
        {
            hotMgr.appdomain?.Invoke("Hot_Project.HotMessageQueueManager", "MessageTip", (int)type);
            return;
        }

        var first = data.FirstOrDefault();
        if (method.GetParameters() is not [var parameter]) Call(method);
        else if (first is null ? parameter.IsOptional : parameter.ParameterType.IsInstanceOfType(first)) Call(method, first);
    }

    private static Dictionary<MessageQueueType, MethodInfo> Find()
    {
        var found = new Dictionary<MessageQueueType, MethodInfo>();
        foreach (var (method, mark) in MarkedMethods.Of<PopUpAttribute>(typeof(PopUps).Assembly))
        {
            if (!found.TryAdd(mark.Type, method))
                EngineLog.Error($"The pop-up {mark.Type} is shown by {NameOf(found[mark.Type])}, so not by {NameOf(method)}");
        }

        return found;
    }

    private static string NameOf(MethodInfo method) => $"{method.DeclaringType?.Name}.{method.Name}";

    private static void Call(MethodInfo method, params object?[] arguments) =>
        method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);
}
