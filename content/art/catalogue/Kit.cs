using System.Reflection;

namespace Tessaroon.Art;

/// <summary>Reads what a kit holds, so that a new picture is one field and no list.</summary>
internal static class Kit
{
    /// <param name="kit">A class with pictures in its public fields, or a static member that gives some.</param>
    public static IEnumerable<Drawing> Drawings(MemberInfo kit) => DrawingsIn(ValueOf(kit));

    public static IEnumerable<DrawingSet> Sets(MemberInfo member) => (IEnumerable<DrawingSet>)ValueOf(member)!;

    private static object? ValueOf(MemberInfo kit) => kit switch
    {
        FieldInfo field => field.GetValue(null),
        PropertyInfo property => property.GetValue(null),
        MethodInfo method => method.Invoke(null, null),
        _ => ((Type)kit).GetFields(BindingFlags.Public | BindingFlags.Static).Select(ValueOf),
    };

    private static IEnumerable<Drawing> DrawingsIn(object? value) => value switch
    {
        Drawing drawing => [drawing],
        Icon icon => [icon.Drawing],
        EffectArt effect => effect.Drawings,
        IEnumerable<object> several => several.SelectMany(DrawingsIn),
        _ => [],
    };
}
