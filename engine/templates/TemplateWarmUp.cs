using System.Reflection;

namespace Tessaroon.Engine;

/// <summary>Compiles the copying of components on a thread of its own, which spares the first window of each kind that wait.</summary>
public static class TemplateWarmUp
{
    /// <param name="game">Its components follow those of the engine.</param>
    public static void Start(Assembly game) => SideThread.Start(nameof(TemplateWarmUp), () =>
    {
        var types = typeof(Component).Assembly.GetExportedTypes().Concat(game.GetExportedTypes());
        foreach (var type in types.Where(CanBeCopied)) ComponentCopier.Of(type);
    });

    private static bool CanBeCopied(Type type) =>
        type is { IsAbstract: false, IsGenericType: false } && type.IsSubclassOf(typeof(Component)) && type.GetConstructor([]) is not null;
}
