using System.Reflection;

namespace Tessaroon.Engine;

/// <summary>Finds the static methods that bear an attribute, so that nobody keeps a list of them.</summary>
public static class MarkedMethods
{
    private const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>A method comes once for each of its marks.</summary>
    public static IEnumerable<(MethodInfo Method, T Mark)> Of<T>(params IEnumerable<Assembly> assemblies) where T : Attribute =>
        from assembly in assemblies
        from type in assembly.GetTypes()
        from method in type.GetMethods(Statics)
        from mark in method.GetCustomAttributes<T>()
        select (method, mark);
}
