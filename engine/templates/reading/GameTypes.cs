using System.Reflection;
using System.Runtime.Loader;

namespace Tessaroon.Engine;

/// <summary>The public classes of the engine and of every loaded assembly that builds on it.</summary>
internal static class GameTypes
{
    private static volatile Known? known;

    static GameTypes() =>
        AppDomain.CurrentDomain.AssemblyLoad += (_, loaded) => known = BuildsOnEngine(loaded.LoadedAssembly) ? null : known;

    public static Type[] All => (known ??= Scan()).All;

    /// <summary>By class name. Of two with one name the later loaded holds, so that a patch can replace a class.</summary>
    public static Dictionary<string, Type> Components => (known ??= Scan()).Components;

    /// <summary>The component that brings <see cref="IKeyedText"/>, rather than one derived from it.</summary>
    public static Type? KeyedText => (known ??= Scan()).KeyedText;

    /// <summary>Whether a word of the language is a member of the tag's class, like a particle's size. "fill" never is.</summary>
    public static bool Claims(string tag, string word) =>
        word != "fill" && Components.TryGetValue(tag, out var type) && Member.Find(type, word) is not null;

    private static bool BuildsOnEngine(Assembly assembly) => assembly == typeof(Component).Assembly
        || (!assembly.IsDynamic && assembly.GetReferencedAssemblies().Any(each => each.Name == typeof(Component).Assembly.GetName().Name));

    private static Known Scan()
    {
        // A context leaves this list as soon as it is told to unload, so the classes of a released patch are not found again.
        var contexts = AssemblyLoadContext.All.ToList();
        foreach (var patch in contexts.Where(context => context.IsCollectible)) patch.Unloading += _ => known = null;
        var assemblies = contexts.OrderBy(context => context.IsCollectible).SelectMany(context => context.Assemblies);
        Type[] all = [.. assemblies.Where(BuildsOnEngine).SelectMany(assembly => assembly.GetExportedTypes())];
        var components = new Dictionary<string, Type>();
        foreach (var type in all.Where(type => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract)) components[type.Name] = type;
        return new(all, components, components.Values.FirstOrDefault(type => IsKeyed(type) && !IsKeyed(type.BaseType!)));

        static bool IsKeyed(Type type) => type.IsAssignableTo(typeof(IKeyedText));
    }

    private sealed record Known(Type[] All, Dictionary<string, Type> Components, Type? KeyedText);
}
