namespace Tessaroon.Client;

/// <summary>A name for a material. All looks are drawn by one program, so there is nothing to compile or warm up.</summary>
public sealed record Shader(string Name, Material Material)
{
    /// <summary>As written in a template: "UI/Glow = Bright 1.4".</summary>
    public static Shader Parse(string text) => text.Split('=', 2, StringSplitOptions.TrimEntries) is [var name, var material]
        ? new(name, Material.Parse(material))
        : throw new FormatException($"'{text}' should be a name, '=' and a material");
}
