using Mono.Cecil;

namespace Tessaroon.Weaver;

/// <summary>Which classes and methods get a slot: the lines of "slots.exclude", and what cannot have one.</summary>
internal sealed class Exclusions(string[] lines)
{
    private readonly HashSet<string> names = [.. lines];
    private readonly string[] folders = [.. lines.Where(line => line.EndsWith('/') && !line.StartsWith('#')).Select(line => $"/{line}")];

    /// <summary>A generic class would have one slot for each of its instances.</summary>
    public bool Admits(TypeDefinition type) =>
        !type.HasGenericParameters && !type.IsInterface && IsWritten(type) && (type.IsNested ? Admits(type.DeclaringType) : IsListed(type));

    public static bool Admits(MethodDefinition method) =>
        method is { HasBody: true, HasGenericParameters: false } and not { IsConstructor: true, IsStatic: true } && IsWritten(method);

    /// <summary>By a person, and not by the compiler.</summary>
    private static bool IsWritten(IMemberDefinition member) =>
        !member.Name.StartsWith('<') && !member.CustomAttributes.Any(mark => mark.AttributeType.Name == "CompilerGeneratedAttribute");

    private static string? SourceOf(TypeDefinition type) =>
        type.Methods.SelectMany(method => method.DebugInformation.SequencePoints).FirstOrDefault()?.Document.Url.Replace('\\', '/');

    private bool IsListed(TypeDefinition type) => names.Contains($"!{type.Name}")
        || (!names.Contains(type.Name) && SourceOf(type) is { } source && !Array.Exists(folders, source.Contains));
}
