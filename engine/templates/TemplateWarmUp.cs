using System.Reflection;

namespace Tessaroon.Engine;

/// <summary>Compiles the copying of components on a thread of its own, which spares the first window of each kind that wait.</summary>
public static class TemplateWarmUp
{
    /// <param name="game">Its components follow those of the engine.</param>
    public static void Start(Assembly game) => new Thread(() => Guarded.Raise(() =>
    {
        foreach (var type in typeof(Component).Assembly.GetExportedTypes().Concat(game.GetExportedTypes()))
            if (type is { IsAbstract: false, IsGenericType: false } && type.IsSubclassOf(typeof(Component)) && type.GetConstructor([]) is not null)
                ComponentCopier.Of(type);
    })) { IsBackground = true, Name = nameof(TemplateWarmUp) }.Start();
}
