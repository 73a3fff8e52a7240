/*
 * Lists, by reflection, the members of a type that can be both read and written, and gets or sets
 * them on an object. Of caches one array per type, which Read builds from the base class's array
 * and the type's own declarations. Find searches that array from its end, so a member that hides
 * one of a base class wins.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Tessaroon.Engine;

/// <summary>A public field, or a property with a public getter and setter: what templates set and copies take over.</summary>
internal sealed record Member(MemberInfo Info, Type Type)
{
    /// <summary>
    /// Concurrent, so that several threads may ask at once.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, Member[]> Known = [];

    public string Name => Info.Name;
    /// <summary>
    /// A copied delegate would carry the handlers of one object over to another.
    /// </summary>
    public bool IsCopied => !Attribute.IsDefined(Info, typeof(NotCopiedAttribute)) && !Type.IsAssignableTo(typeof(Delegate));

    /// <summary>In the order of their declaration, those of a base class first.</summary>
    public static Member[] Of(Type type) => Known.GetOrAdd(type, Read);

    /// <summary>In any letter case.</summary>
    public static Member? Find(Type type, string name) =>
        Array.FindLast(Of(type), member => member.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    public object? Get(object target) => Info is FieldInfo slot ? slot.GetValue(target) : ((PropertyInfo)Info).GetValue(target);

    public void Set(object target, object? value)
    {
        if (Info is FieldInfo slot) slot.SetValue(target, value);
        else ((PropertyInfo)Info).SetValue(target, value);
    }

    /// <summary>
    /// Leaves out readonly fields and indexers. An overriding property is left out too, since the
    /// base class already lists it and a call through that entry still reaches the override.
    /// </summary>
    private static Member[] Read(Type type) =>
    [
        .. type.BaseType is { } above ? Of(above) : [],
        .. type.GetMembers(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .OrderBy(info => info.MetadataToken)
            .Select(info => info switch
            {
                FieldInfo { IsInitOnly: false } slot => new Member(slot, slot.FieldType),
                PropertyInfo { GetMethod: { IsPublic: true } getter, SetMethod.IsPublic: true } property
                    when getter.GetParameters() is [] && getter.GetBaseDefinition() == getter =>
                        new Member(property, property.PropertyType),
                _ => null,
            })
            .OfType<Member>(),
    ];
}
