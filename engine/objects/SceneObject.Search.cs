using System.Reflection;

namespace Tessaroon.Engine;

public sealed partial class SceneObject
{
    /// <summary>The first component of a class or interface on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    /// <summary>The nearest such component on this object or above it.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? Transform.Parent?.SceneObject.GetAbove<T>();

    /// <summary>The first such component on this object or below it, depth first.</summary>
    public T? GetBelow<T>(bool inactiveToo = false) where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in Transform.Children)
            if ((inactiveToo || child.SceneObject.Active) && child.SceneObject.GetBelow<T>(inactiveToo) is { } found) return found;
        return null;
    }

    /// <summary>All such components on this object and below it, depth first.</summary>
    public List<T> GetAllBelow<T>(bool inactiveToo = false, List<T>? into = null) where T : class
    {
        into ??= [];
        foreach (var component in components)
            if (component is T found) into.Add(found);
        foreach (var child in Transform.Children)
            if (inactiveToo || child.SceneObject.Active) child.SceneObject.GetAllBelow(inactiveToo, into);
        return into;
    }

    /// <summary>The object at a slash path below this one, active or not.</summary>
    public SceneObject? Find(ReadOnlySpan<char> path)
    {
        var slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        foreach (var child in Transform.Children)
        {
            if (!name.SequenceEqual(child.SceneObject.Name)) continue;
            if ((slash < 0 ? child.SceneObject : child.SceneObject.Find(path[(slash + 1)..])) is { } found) return found;
        }
        return null;
    }

    public T? Find<T>(ReadOnlySpan<char> path) where T : class => Find(path)?.Get<T>();

    /// <summary>The first object of that name anywhere below this one, depth first, active or not.</summary>
    public SceneObject? Search(string name) => Search(each => each.Name == name);

    public SceneObject? Search(Predicate<SceneObject> match)
    {
        foreach (var child in Transform.Children)
            if ((match(child.SceneObject) ? child.SceneObject : child.SceneObject.Search(match)) is { } found) return found;
        return null;
    }

    /// <summary>Calls a public method by name on every component that has it, with or without the argument. A miss is logged.</summary>
    public bool Call(string method, object? argument = null)
    {
        var called = false;
        foreach (var component in components)
        {
            var type = component.GetType();
            var target = (argument is null ? null : type.GetMethod(method, [argument.GetType()])) ?? type.GetMethod(method, []);
            if (target is null) continue;
            called = true;
            try
            {
                target.Invoke(component, BindingFlags.DoNotWrapExceptions,
                    null, target.GetParameters().Length == 0 ? [] : [argument], null);
            }
            catch (Exception exception)
            {
                EngineLog.Exception($"{method} of {component}", exception);
            }
        }

        if (!called) EngineLog.Error($"No component on {Path} has a method {method}");
        return called;
    }
}
