using System.Reflection;

namespace Tessaroon.Engine;

/// <summary>Finds the static methods that bear an attribute, so that nobody keeps a list of them.</summary>
public static class MarkedMethods
{
    private const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>A method comes once for each of its marks. One that is not static is left out, and the log names it.</summary>
    public static IEnumerable<(MethodInfo Method, T Mark)> Of<T>(params IEnumerable<Assembly> assemblies) where T : Attribute =>
        from assembly in assemblies
        from type in assembly.GetTypes()
        from method in type.GetMethods(Declared)
        where method.IsDefined(typeof(T), inherit: false) && IsStatic(method, typeof(T).Name)
        from mark in method.GetCustomAttributes<T>()
        select (method, mark);

    private static bool IsStatic(MethodInfo method, string mark)
    {
        if (!method.IsStatic) EngineLog.Error($"{method.DeclaringType?.Name}.{method.Name} bears a {mark}, so it must be static");
        return method.IsStatic;
    }
}
