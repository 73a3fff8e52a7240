/*
 * Looks up names, values and attributes of enumerations through Enum and reflection. An attribute
 * is reached in two steps: GetEnumFieldInfo finds the member's field by its name, then
 * GetAttribute or GetAttributes reads from that field. A number that no member has yields a null
 * field, which the second step accepts, so the chain ends in null or an empty array instead of an
 * exception.
 */
using System.Reflection;

namespace Tessaroon.Client;

/// <summary>The names and values of an enumeration, in the order of the values, and the attributes of its members.</summary>
public static class EnumHelper
{
    public static string? GetName(Type type, object value) => Enum.GetName(type, value);

    public static string? GetName<T>(T enumValue) where T : struct, Enum => Enum.GetName(enumValue);

    public static string[] GetNames<T>() where T : struct, Enum => Enum.GetNames<T>();

    public static T[] GetEnumValues<T>() where T : struct, Enum => Enum.GetValues<T>();

    public static T[] GetEnumValues<T>(Type type) => [.. Enum.GetValues(type).Cast<T>()];

    /// <summary>The member of exactly this name.</summary>
    public static T GetEnumValues<T>(string key) where T : struct, Enum => Enum.Parse<T>(key);

    /// <summary>
    /// Ignores case. Text that names no member throws, but a number written as text is converted
    /// even if no member has it.
    /// </summary>
    public static T Parse<T>(Type type, string value) => (T)Enum.Parse(type, value, ignoreCase: true);

    public static T[] GetEnumValuesNoContainsValue<T>(T tValue) where T : struct, Enum =>
        Array.FindAll(Enum.GetValues<T>(), value => !value.Equals(tValue));

    /// <summary>
    /// Each name is parsed back to its value, so names that share the number of tValue are all
    /// dropped.
    /// </summary>
    public static string[] GetEnumNamesNoContainsValue<T>(T tValue) where T : struct, Enum =>
        Array.FindAll(Enum.GetNames<T>(), name => !Enum.Parse<T>(name).Equals(tValue));

    public static FieldInfo? GetEnumFieldInfo(Type enumType, object value) =>
        GetName(enumType, value) is { } name ? enumType.GetField(name) : null;

    public static FieldInfo? GetEnumFieldInfo<T>(T value) where T : struct, Enum => GetEnumFieldInfo(typeof(T), value);

    public static object? GetAttribute(FieldInfo? fi, Type attributeType) => GetAttributes(fi, attributeType).FirstOrDefault();

    public static T? GetAttribute<T>(FieldInfo? fi) where T : Attribute => GetAttributes<T>(fi).FirstOrDefault();

    public static object[] GetAttributes(FieldInfo? fi, Type attributeType) => fi?.GetCustomAttributes(attributeType, inherit: false) ?? [];

    public static T[] GetAttributes<T>(FieldInfo? fi) where T : Attribute => [.. GetAttributes(fi, typeof(T)).Cast<T>()];
}
