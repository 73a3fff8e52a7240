namespace Tessaroon.Client;

/// <summary>A class with one of the ids that its attributes give it.</summary>
public sealed record RegisteredWindow(Type Class, WindowAttribute Mark)
{
    public bool IsScreen => Class.IsSubclassOf(typeof(UIScreen));

    /// <summary>By each of them a developer finds it.</summary>
    public string[] Names => [$"{Mark.Id}", Mark.Name, Class.Name, Mark.Template];
}
