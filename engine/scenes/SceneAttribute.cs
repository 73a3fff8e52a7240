namespace Tessaroon.Engine;

/// <summary>Marks a static method that takes a <see cref="SceneContext"/> and puts something on the screen with made-up data.</summary>
/// <param name="name">Lower case; what stands before a slash is its group in the browser: "city/building".</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SceneAttribute(string name) : Attribute
{
    public string Name => name;

    /// <summary>For the card that the front page of its group shows. By default the end of its name.</summary>
    public string Title { get; set; } = Capitalised(name[(name.LastIndexOf('/') + 1)..].Replace('-', ' '));

    /// <summary>The picture on that card: "icons/Bag".</summary>
    public string? Icon { get; set; }

    /// <summary>Cards with a lower number come first.</summary>
    public int Rank { get; set; } = int.MaxValue;

    internal static string Capitalised(string text) => text == "" ? "" : char.ToUpperInvariant(text[0]) + text[1..];
}
