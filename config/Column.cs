using System.Reflection;

namespace Tessaroon.Config;

/// <summary>One column of a table, for code that reaches cells by name: writer, checks and tools.</summary>
public sealed class Column(FieldInfo rowField)
{
    public string Name => rowField.Name;

    public Type Type => rowField.FieldType;

    /// <summary>What the cells name, if the schema says so.</summary>
    public LinkAttribute? Link => rowField.GetCustomAttribute<LinkAttribute>();

    public object? ValueIn(IConfRow row) => rowField.GetValue(row);

    // Reflection promises no order, but metadata tokens ascend in the order of declaration, which is the order in the file.
    internal static Column[] AllOf(Type rowType) =>
    [
        .. rowType.GetFields(BindingFlags.Public | BindingFlags.Instance)
            .OrderBy(each => each.MetadataToken)
            .Select(each => new Column(each)),
    ];
}
