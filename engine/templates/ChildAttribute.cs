namespace Tessaroon.Engine;

/// <summary>
/// Ties a field to the object, transform or component at a path. An array takes the children of that object, or with "Rows/*/Text" the
/// same part of each row.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ChildAttribute(string path) : Attribute
{
    public string Path => path;

    /// <summary>Some templates of the class do without it: it stays null and nothing is logged.</summary>
    public bool Optional { get; init; }
}
