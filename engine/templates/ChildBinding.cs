using System.Collections.Concurrent;
using System.Reflection;

namespace Tessaroon.Engine;

/// <summary>Fills the fields that carry a <see cref="ChildAttribute"/>, in any class.</summary>
public static class ChildBinding
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, (FieldInfo Field, ChildAttribute Child)[]> Known = [];

    /// <summary>What is not there is logged by name and left null.</summary>
    public static T Bind<T>(this SceneObject root, T target) where T : class
    {
        foreach (var (field, child) in FieldsOf(target.GetType())) field.SetValue(target, Resolve(field, child, root, EngineLog.Error));
        return target;
    }

    /// <summary>What binding the class to this root would log: for the test that holds every path against its template.</summary>
    public static List<string> Problems(Type type, SceneObject root)
    {
        var problems = new List<string>();
        foreach (var (field, child) in FieldsOf(type)) Resolve(field, child, root, problems.Add);
        return problems;
    }

    /// <summary>The same for every component of a template, each against its own object.</summary>
    public static List<string> Problems(SceneObject template) =>
        [.. template.GetAllBelow<Component>(inactiveToo: true).SelectMany(component =>
            Problems(component.GetType(), component.SceneObject))];

    private static (FieldInfo Field, ChildAttribute Child)[] FieldsOf(Type type) => Known.GetOrAdd(type, static type =>
    [
        .. type.BaseType is { } above ? FieldsOf(above) : [],
        .. type.GetFields(Own).SelectMany(field => field.GetCustomAttributes<ChildAttribute>().Select(child => (field, child))),
    ]);

    private static object? Resolve(FieldInfo field, ChildAttribute child, SceneObject root, Action<string> report)
    {
        if (child.Optional && root.Find(child.Path) is null) return null;
        try
        {
            return Values.ItemType(field.FieldType) is { } itemType
                ? Values.Collect(field.FieldType, References.All(itemType, root, child.Path))
                : References.As(field.FieldType, References.Walk(root, child.Path));
        }
        catch (ContentError error)
        {
            report($"{field.DeclaringType?.Name}.{field.Name} finds no '{child.Path}' in {root.Name}: {error.Message}");
            return null;
        }
    }
}
