using System.Globalization;
using System.Reflection;

namespace Tessaroon.Client;

/// <summary>One public member of one object, found by its name: a field, else a property.</summary>
public class ModelProperty
{
    private readonly object? source;
    private readonly FieldInfo? fieldInfo;
    private readonly PropertyInfo? property;

    public ModelProperty(object? source, string? name)
    {
        this.source = source;
        if (source is null || string.IsNullOrEmpty(name)) return;
        fieldInfo = source.GetType().GetField(name);
        if (fieldInfo is null) property = source.GetType().GetProperty(name);
    }

    public object? Get() => property is { CanRead: true } ? property.GetValue(source) : fieldInfo?.GetValue(source);

    /// <summary>Converts for a flag or a text. True if a value other than null was written.</summary>
    public bool Set(object? value)
    {
        var type = fieldInfo?.FieldType ?? (property is { CanWrite: true } ? property.PropertyType : null);
        if (type is null) return false;
        if (value is not null && type == typeof(bool)) value = Convert.ToBoolean(value, CultureInfo.InvariantCulture);
        if (value is not null && type == typeof(string)) value = Convert.ToString(value, CultureInfo.InvariantCulture);
        try
        {
            fieldInfo?.SetValue(source, value);
            property?.SetValue(source, value);
        }
        catch (Exception exception) when (value is null && exception is TargetInvocationException or FieldAccessException)
        {
            // A member may refuse to be emptied.
        }
        return value is not null;
    }
}
