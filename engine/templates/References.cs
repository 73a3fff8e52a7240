namespace Tessaroon.Engine;

/// <summary>Follows a path to an object, its transform or one of its components, and says exactly where it goes wrong.</summary>
internal static class References
{
    public static bool CanName(Type type) =>
        type == typeof(SceneObject) || type == typeof(Transform) || type.IsAssignableTo(typeof(Component)) || type.IsInterface;

    /// <summary>"." is the object itself, ".." its parent, and a slash in front starts at the top of its tree.</summary>
    public static SceneObject Walk(SceneObject from, string path)
    {
        if (from.Find(path) is { } plain) return plain;
        var at = from.Transform;
        while (path.StartsWith('/') && at.Parent is { } above) at = above;
        foreach (var name in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            at = name switch
            {
                "." => at,
                ".." => at.Parent ?? throw new ContentError($"'{path}' leads out of the template"),
                _ => at.SceneObject.Find(name)?.Transform ?? throw ContentError.Unknown(
                    $"child of '{at.SceneObject.Name}' named", name, at.Children.ToArray().Select(child => child.SceneObject.Name)),
            };
        }
        return at.SceneObject;
    }

    public static object As(Type type, SceneObject found) =>
        Part(type, found) ?? throw new ContentError($"'{found.Name}' has no {type.Name}");

    /// <summary>The children of the object at the path, or the part of each child that the path names after a "*".</summary>
    public static IEnumerable<object> All(Type type, SceneObject from, string path) => path.Split("*/", 2) is [var parent, var part]
        ? Walk(from, parent).Transform.Children.ToArray().Select(child => As(type, Walk(child.SceneObject, part)))
        : Children(type, Walk(from, path));

    /// <summary>The children that are or have such a thing.</summary>
    public static IEnumerable<object> Children(Type type, SceneObject parent) =>
        parent.Transform.Children.ToArray().Select(child => Part(type, child.SceneObject)).OfType<object>();

    private static object? Part(Type type, SceneObject found)
    {
        if (type == typeof(SceneObject)) return found;
        if (type == typeof(Transform)) return found.Transform;
        foreach (var component in found.Components)
            if (type.IsInstanceOfType(component)) return component;
        return null;
    }
}
