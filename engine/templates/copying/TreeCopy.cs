/*
 * Copies a tree of scene objects in two passes. Outline first walks the tree, makes the objects
 * and components off stage and records each original with its counterpart in twins. Of then runs
 * the compiled Fill of each component, which calls back into Carry for values that may refer to
 * the tree. As the first pass has ended by then, a reference may point up, down or sideways and
 * still find its twin. A component that throws is logged and the others go on.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Tessaroon.Engine;

/// <summary>One copy of a tree in the making: first objects and components, then their members, which may point anywhere.</summary>
internal sealed class TreeCopy
{
    private static readonly ConcurrentDictionary<Type, bool> Pointing = [];

    private static readonly Func<object, object> ShallowCopy = typeof(object)
        .GetMethod(nameof(MemberwiseClone), BindingFlags.Instance | BindingFlags.NonPublic)!
        .CreateDelegate<Func<object, object>>();

    private readonly Dictionary<object, object> twins = new(ReferenceEqualityComparer.Instance);
    private readonly List<(ComponentCopier Copier, Component Original, Component Copy)> components = [];

    public static SceneObject Of(SceneObject original)
    {
        var tree = new TreeCopy();
        var root = tree.Outline(original, null);
        foreach (var (copier, from, to) in tree.components)
        {
            try
            {
                copier.Fill(from, to, tree);
                // Reached only when Fill has not thrown, so a component that failed halfway is not
                // bound.
                to.SceneObject.Bind(to);
            }
            catch (Exception exception)
            {
                EngineLog.Exception($"Copying {from}", exception);
            }
        }
        return root;
    }

    /// <summary>Whether a value of this type serves the copy as it is.</summary>
    public static bool IsShared(Type type) =>
        ItemType(type) is null && !type.IsInterface && type != typeof(object) && !PointsIntoTree(type);

    /// <summary>The type of the items of an array or a <see cref="List{T}"/>.</summary>
    public static Type? ItemType(Type type)
    {
        if (type.IsSZArray) return type.GetElementType();
        return type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GenericTypeArguments[0] : null;
    }

    /// <summary>What the copy holds where the original holds this.</summary>
    public object? Carry(object? value)
    {
        if (value is null) return null;
        if (twins.TryGetValue(value, out var twin)) return twin;
        var type = value.GetType();
        // No twin was found above, so this is an object or component outside the copied tree, or
        // one whose copy failed, and the copy refers to the same one.
        if (IsPartOfTree(type)) return value;
        if (ItemType(type) is { } itemType)
        {
            // The copy gets a list or array of its own even when the items are shared, so adding
            // to one list does not change the other.
            var list = (IList)(value is Array array ? array.Clone() : Activator.CreateInstance(type, value)!);
            if (IsShared(itemType)) return list;
            for (var i = 0; i < list.Count; i++) list[i] = Carry(list[i]);
            return list;
        }

        if (!PointsIntoTree(type)) return value;
        // The record enters twins before its members are carried. A cycle of records therefore
        // ends at the lookup above, and a record held in two places is copied once. The shallow
        // copy already brings the shared members, so the loop sets only the others.
        var record = twins[value] = ShallowCopy(value);
        foreach (var member in Member.Of(type))
            if (!IsShared(member.Type)) member.Set(record, Carry(member.Get(value)));
        return record;
    }

    private static bool IsPartOfTree(Type type) =>
        type == typeof(SceneObject) || type == typeof(Transform) || type.IsAssignableTo(typeof(Component));

    private static bool PointsIntoTree(Type type) => Pointing.GetOrAdd(type, static each => Reaches(each, []));

    /// <summary>
    /// A type already seen counts as leading nowhere, which ends the recursion for types that
    /// contain themselves. A class whose one member is a list of its own kind gives false; with a
    /// Transform beside the list it gives true.
    /// </summary>
    private static bool Reaches(Type type, HashSet<Type> seen) => IsPartOfTree(type)
        || (seen.Add(type)
            && (ItemType(type) is { } item ? Reaches(item, seen) : Member.Of(type).Any(member => Reaches(member.Type, seen))));

    private SceneObject Outline(SceneObject original, Transform? parent)
    {
        var copy = SceneObject.OffStage(original.Name);
        copy.Tag = original.Tag;
        copy.Layer = original.Layer;
        copy.Active = original.Active;
        if (parent is not null) copy.Transform.SetParent(parent);
        copy.Transform.CopyFrom(original.Transform);
        twins[original] = copy;
        twins[original.Transform] = copy.Transform;
        foreach (var component in original.Components)
        {
            try
            {
                var copier = ComponentCopier.Of(component.GetType());
                var twin = copier.Create();
                copy.Attach(twin);
                // Both entries come after Attach, so a component that could not be made or
                // attached is neither filled nor offered as a twin.
                twins[component] = twin;
                components.Add((copier, component, twin));
            }
            catch (Exception exception)
            {
                EngineLog.Exception($"Copying {component}", exception);
            }
        }

        foreach (var child in original.Transform.Children) Outline(child.SceneObject, copy.Transform);
        return copy;
    }
}
