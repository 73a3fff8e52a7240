using System.Text.RegularExpressions;
using Mono.Cecil;
using Mono.Cecil.Cil;
using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Tools;

/// <summary>Code that looks through an assembly for all classes that derive from another, and so uses them without naming them.</summary>
internal static partial class TypeSearch
{
    /// <summary>Whose heirs a method looks for, itself or through a generic one such as "All&lt;T&gt;()".</summary>
    public static IEnumerable<TypeReference> In(MethodDefinition method)
    {
        if (IsSearch(method)) return Operands<TypeReference>(method);
        return Operands<GenericInstanceMethod>(method).Where(call => IsOfTheHouse(call.DeclaringType) && IsSearch(call.Resolve()))
            .SelectMany(call => call.GenericArguments);
    }

    /// <summary>Where some of a family bear a mark, as windows do, the search is for the mark.</summary>
    public static IEnumerable<TypeDefinition> Finds(TypeDefinition family, ModuleDefinition module)
    {
        var heirs = module.GetTypes().Where(type => Inherits(type, family)).ToList();
        return heirs.Exists(Bears) ? [] : heirs;
    }

    /// <summary>Whether a class or a method bears an attribute of the house for which the game looks.</summary>
    public static bool Bears(ICustomAttributeProvider member) => member.HasCustomAttributes
        && member.CustomAttributes.Select(mark => mark.AttributeType)
            .Any(mark => !mark.IsNested && IsOfTheHouse(mark)
                && mark.Name is not (nameof(ViewAttribute) or nameof(SceneAttribute) or nameof(UncalledAttribute)));

    public static bool IsComponent(TypeDefinition type) =>
        type.BaseType is { } parent && (parent.Name == nameof(Component) || IsComponent(parent.Resolve()));

    /// <summary>Whether a class is there for scenes alone, which its name says.</summary>
    public static bool ServesScenes(TypeDefinition type) => SceneHelper().IsMatch(type.Name);

    private static bool IsOfTheHouse(TypeReference type) => type.FullName.StartsWith("Tessaroon.", StringComparison.Ordinal);

    private static bool IsSearch(MethodDefinition? method) =>
        method is not null && Operands<MethodReference>(method).Any(call => call is { Name: "GetTypes", DeclaringType.Name: "Assembly" });

    private static IEnumerable<T> Operands<T>(MethodDefinition method) =>
        method.HasBody ? method.Body.Instructions.Select(instruction => instruction.Operand).OfType<T>() : [];

    private static bool Inherits(TypeDefinition type, TypeDefinition from) => type.Interfaces.Any(each => each.InterfaceType == from)
        || (type.BaseType is { } parent && (parent == from || (parent is TypeDefinition known && Inherits(known, from))));

    [GeneratedRegex("^(MadeUp|Gallery)|Scenes?$")]
    private static partial Regex SceneHelper();
}
