using System.Reflection;
using System.Runtime.Loader;

namespace Tessaroon.Client;

/// <summary>The classes of a loaded patch, reached by name. Without a patch it is empty, and names lead to the game's classes.</summary>
/// <remarks>
/// A patch is ordinary .NET code that sees the game's own assemblies. So its classes derive from views, windows, screens and handlers,
/// and its delegates pass as callbacks, without any adapter or registration.
/// </remarks>
public sealed class PatchDomain
{
    private readonly AssemblyLoadContext? context;

    public PatchDomain() { }

    /// <exception cref="BadImageFormatException">It is no assembly.</exception>
    /// <exception cref="ReflectionTypeLoadException">One of its classes needs something that this game does not have.</exception>
    internal PatchDomain(Stream assembly)
    {
        context = new("Patch", isCollectible: true);
        try
        {
            Assembly = context.LoadFromStream(assembly);
            LoadedTypes = Assembly.GetTypes().ToDictionary(type => type.FullName!.Replace('+', '/'));
        }
        catch
        {
            Unload();
            throw;
        }
    }

    public Assembly? Assembly { get; }

    /// <summary>By full name; a nested class stands behind "/".</summary>
    public IReadOnlyDictionary<string, Type> LoadedTypes { get; } = new Dictionary<string, Type>();

    public Type? GetPatchType(string fullName) => LoadedTypes.GetValueOrDefault(fullName.Replace('+', '/'));

    /// <summary>Among the patch's classes first, then among the game's.</summary>
    public Type? GetType(string fullName) => GetPatchType(fullName) ?? HotUtil.GetType(fullName.Replace('/', '+'));

    /// <exception cref="TypeLoadException">Neither the patch nor the game has that class.</exception>
    [Uncalled]
    public object Instantiate(string fullName) =>
        Activator.CreateInstance(GetType(fullName) ?? throw new TypeLoadException($"There is no class {fullName}"), nonPublic: true)!;

    /// <summary>Calls a static method of the patch. One that it lacks is passed over; one that fails is logged and gives null.</summary>
    public object? Invoke(string type, string method, params object?[] arguments) => Invoke(GetPatchType(type), null, method, arguments);

    internal static object? Invoke(Type? type, object? instance, string name, params object?[] arguments)
    {
        var method = type?.GetMethods(SlotNames.AllMembers).FirstOrDefault(each =>
            each.Name == name && each.GetParameters().Length == arguments.Length && (each.IsStatic || instance is not null));
        try
        {
            return method?.Invoke(instance, BindingFlags.DoNotWrapExceptions, null, arguments, null);
        }
        catch (Exception exception)
        {
            EngineLog.Exception($"{type}.{name} of the patch", exception);
            return null;
        }
    }

    /// <summary>The code goes when the last of its objects has gone.</summary>
    internal void Unload() => context?.Unload();
}
