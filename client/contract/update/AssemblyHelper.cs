/*
 * Reads public fields and properties, creates objects and finds attributes by name or type. The
 * generic reads and the generic creation call their untyped counterparts and pass the result
 * through As, which turns null into the default of T.
 */
using System.Reflection;

namespace Tessaroon.Client;

/// <summary>Reflection for the code of a patch. A member that is missing gives null; all other errors reach the caller.</summary>
public static class AssemblyHelper
{
    /// <summary>Only the game's classes that derive from it directly.</summary>
    public static Type[] GetTypesByBaseClassType(Type type) =>
        Array.FindAll(typeof(AssemblyHelper).Assembly.GetTypes(), each => each.BaseType == type);

    /// <summary>
    /// Finds public fields only; obj may be null when the field is static.
    /// </summary>
    public static object? ReflectField(Type type, object? obj, string name) => type.GetField(name)?.GetValue(obj);

    public static T? ReflectField<T>(object obj, string name) => As<T>(ReflectField(obj.GetType(), obj, name));

    public static object? ReflectProperty(Type type, object? obj, string name) => type.GetProperty(name)?.GetValue(obj);

    public static T? ReflectProperty<T>(object obj, string name) => As<T>(ReflectProperty(obj.GetType(), obj, name));

    /// <summary>
    /// Null or empty arguments choose the constructor without parameters.
    /// </summary>
    public static object? CreateInstanceByFullName(Type type, object?[]? arguments) => Activator.CreateInstance(type, arguments);

    /// <summary>
    /// An unknown name gives the default of T before any constructor runs.
    /// </summary>
    public static T? CreateInstanceByFullName<T>(string fullName, object?[]? arguments) =>
        HotUtil.GetType(fullName) is { } type ? As<T>(CreateInstanceByFullName(type, arguments)) : default;

    public static Attribute? GetAttribute(FieldInfo field, Type attribute) => GetAttributes(field, attribute).FirstOrDefault();

    public static T? GetAttribute<T>(FieldInfo field) where T : Attribute => GetAttributes<T>(field).FirstOrDefault();

    public static Attribute[] GetAttributes(FieldInfo field, Type attribute) => [.. field.GetCustomAttributes(attribute)];

    public static T[] GetAttributes<T>(FieldInfo field) where T : Attribute => [.. field.GetCustomAttributes<T>()];

    /// <summary>
    /// Takes public fields, static ones included, in an order that reflection does not guarantee.
    /// </summary>
    public static object?[] GetClassFieldValues(Type type, object? obj) => Array.ConvertAll(type.GetFields(), field => field.GetValue(obj));

    /// <summary>Whatever is no text becomes null.</summary>
    public static string?[] ToArray(object?[] values) => Array.ConvertAll(values, value => value as string);

    /// <summary>
    /// Without the check, null could not be cast to a value type. Unboxing needs the exact type: a
    /// boxed int read as long throws.
    /// </summary>
    private static T? As<T>(object? value) => value is null ? default : (T)value;
}
