using System.Security.Cryptography;
using System.Text;
using Mono.Cecil;
using Mono.Cecil.Cil;
using Tessaroon.Client;

namespace Tessaroon.Weaver;

/// <summary>Rewrites a compiled assembly and its symbols in place, with a slot for each method that may have one.</summary>
internal static class AssemblyWeaver
{
    /// <returns>The number of slots.</returns>
    public static int Weave(string file, Exclusions exclusions, References references)
    {
        var bytes = File.ReadAllBytes(file);
        using var module = ModuleDefinition.ReadModule(new MemoryStream(bytes), new()
        {
            AssemblyResolver = references,
            SymbolReaderProvider = new PortablePdbReaderProvider(),
            SymbolStream = new MemoryStream(File.ReadAllBytes(Path.ChangeExtension(file, ".pdb"))),
        });

        // Names come from reflection, through the very code with which the game looks for them.
        var reflected = references.Reflect(bytes);
        var weaver = new MethodWeaver(module);
        var slots = new List<string>();
        foreach (var method in module.GetTypes().Where(exclusions.Admits).SelectMany(type => type.Methods).Where(Exclusions.Admits))
        {
            var seen = reflected.ResolveMethod(method.MetadataToken.ToInt32())!;
            var name = SlotNames.Of(seen);
            weaver.AddSlot(method, name);
            slots.Add($"{method.DeclaringType.FullName}.{name} {SlotNames.KeyOf(seen)}");
        }

        NoteHash(module, slots);
        module.Write(file, new() { SymbolWriterProvider = new PortablePdbWriterProvider(), DeterministicMvid = true });
        return slots.Count;
    }

    /// <summary>A patch is signed for this hash, and so is refused by a build whose slots differ.</summary>
    private static void NoteHash(ModuleDefinition module, List<string> slots)
    {
        var hash = SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', slots.Order(StringComparer.Ordinal))));
        var text = module.TypeSystem.String;
        var core = module.TypeSystem.CoreLibrary;
        var attribute = new TypeReference("System.Reflection", "AssemblyMetadataAttribute", module, core);
        var constructor = new MethodReference(".ctor", module.TypeSystem.Void, attribute)
        {
            HasThis = true,
            Parameters = { new(text), new(text) },
        };
        module.Assembly.CustomAttributes.Add(new(constructor)
        {
            ConstructorArguments = { new(text, SlotNames.HashKey), new(text, Convert.ToHexString(hash)) },
        });
    }
}
