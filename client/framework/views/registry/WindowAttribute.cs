namespace Tessaroon.Client;

/// <summary>Makes a class the window, or if it is a <see cref="UIScreen"/> the screen, of an id.</summary>
/// <param name="template">Only for an id that the registry does not list; the properties then give the rest of its row.</param>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class WindowAttribute(int id, string? template = null) : Attribute
{
    public int Id => id;
    public string? Template => template;
    public int Level { get; init; } = 1;
    public bool Modal { get; init; }
    public bool TapCloses { get; init; }
    public bool ManualCloseOnly { get; init; }
}
