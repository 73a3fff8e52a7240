using System.Reflection;

namespace Tessaroon.Client;

/// <summary>What the patch slot of a method is called. The build step that makes the slots compiles this same file.</summary>
public static class SlotNames
{
    public const string Prefix = "__Hotfix_";
    public const string OfConstructor = "_c__Hotfix_ctor";

    /// <summary>The key of the assembly's metadata that holds the hash of all its slots.</summary>
    public const string HashKey = "PatchSlots";

    public const BindingFlags AllMembers = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>"__Hotfix_Open", or with overloads "__Hotfix_Open_1".</summary>
    public static string Of(MethodBase method)
    {
        var name = method is ConstructorInfo ? OfConstructor : Prefix + method.Name;
        var overloads = Overloads(method.DeclaringType!, method.Name);
        return overloads.Count == 1 ? name : $"{name}_{overloads.FindIndex(method.HasSameMetadataDefinitionAs)}";
    }

    /// <summary>Inherited methods count too. The order does not depend on any culture, which differs from machine to machine.</summary>
    public static List<MethodBase> Overloads(Type type, string name) =>
    [
        .. type.GetMember(name, MemberTypes.Method | MemberTypes.Constructor, AllMembers).Cast<MethodBase>()
            .OrderBy(method => method.GetParameters().Length)
            .ThenBy(KeyOf, StringComparer.OrdinalIgnoreCase),
    ];

    /// <summary>"System.Void(System.Int32,System.String)"; generic arguments come without the version of their assembly.</summary>
    public static string KeyOf(MethodBase method) =>
        $"{ReturnTypeOf(method)}({string.Join(',', method.GetParameters().Select(parameter => parameter.ParameterType))})";

    public static Type ReturnTypeOf(MethodBase method) => (method as MethodInfo)?.ReturnType ?? typeof(void);
}
