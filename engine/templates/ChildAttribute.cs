namespace Tessaroon.Engine;

/// <summary>Ties a field to the object, transform or component at a path; an array takes the children of that object.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ChildAttribute(string path) : Attribute
{
    public string Path => path;

    /// <summary>Some templates of the class do without it: it stays null and nothing is logged.</summary>
    public bool Optional { get; init; }
}
