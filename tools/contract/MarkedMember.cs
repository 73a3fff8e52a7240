using Mono.Cecil;
using Tessaroon.Client;

namespace Tessaroon.Tools;

/// <summary>A method or property that may bear the mark <see cref="UncalledAttribute"/>.</summary>
/// <param name="Methods">For a property what it reads and writes with.</param>
internal sealed record MarkedMember(IMemberDefinition Member, params MethodDefinition[] Methods)
{
    public string Name => $"{Member.DeclaringType.Name.Split('`')[0]}.{Member.Name}";
    public string? File => ClientSources.FileOf(Methods[0]);
    public bool IsMarked => Member.CustomAttributes.Any(mark => mark.AttributeType.Name == nameof(UncalledAttribute));

    /// <summary>Not those that only their own class sees, which the compiler watches, nor those that come with something else.</summary>
    public static IEnumerable<MarkedMember> In(TypeDefinition type)
    {
        if (type.IsNestedPrivate) return [];
        var methods = type.Methods.Where(method => !method.IsSpecialName && !IsMade(method))
            .Select(method => new MarkedMember(method, method));
        var properties = type.Properties.Select(property => new MarkedMember(property, [.. HalvesOf(property)]));
        return methods.Concat(properties).Where(member => !Array.TrueForAll(member.Methods, IsTied));
    }

    private static IEnumerable<MethodDefinition> HalvesOf(PropertyDefinition property) =>
        new[] { property.GetMethod, property.SetMethod }.OfType<MethodDefinition>();

    /// <summary>To its own class, or to a base that others may call it through.</summary>
    private static bool IsTied(MethodDefinition method) => method.IsPrivate || method.IsVirtual || method.HasOverrides;

    /// <summary>By the compiler: for a lambda, a record or a property of an extension.</summary>
    private static bool IsMade(MethodDefinition method) => method.Name is ['<', ..] or ['g' or 's', 'e', 't', '_', ..]
        || method.CustomAttributes.Any(mark => mark.AttributeType.Name == "CompilerGeneratedAttribute");
}
