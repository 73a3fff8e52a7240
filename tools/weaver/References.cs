using System.Runtime.Loader;
using Mono.Cecil;

namespace Tessaroon.Weaver;

/// <summary>The assemblies that the woven one was compiled against, for the library that rewrites it and for reflection.</summary>
internal sealed class References(string[] paths) : DefaultAssemblyResolver
{
    private readonly Dictionary<string, string> files = paths.ToDictionary(path => Path.GetFileNameWithoutExtension(path));
    private readonly Dictionary<string, AssemblyDefinition> read = [];

    public override AssemblyDefinition Resolve(AssemblyNameReference name)
    {
        if (!files.TryGetValue(name.Name, out var file)) return base.Resolve(name);
        if (read.TryGetValue(file, out var known)) return known;
        return read[file] = AssemblyDefinition.ReadAssembly(file, new() { AssemblyResolver = this });
    }

    /// <summary>Loads an assembly to look at it as the game will. None of its code runs.</summary>
    public System.Reflection.Module Reflect(byte[] assembly)
    {
        var context = new AssemblyLoadContext("Woven");
        context.Resolving += (_, name) => files.TryGetValue(name.Name!, out var file) ? context.LoadFromAssemblyPath(file) : null;
        return context.LoadFromStream(new MemoryStream(assembly)).ManifestModule;
    }
}
