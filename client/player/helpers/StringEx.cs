namespace Tessaroon.Client;

/// <summary>Changes of texts. Use the text that they return.</summary>
public static partial class StringEx
{
    /// <summary>For a name that is shown in capitals, where German writes SS for ß.</summary>
    public static string InCapitals(this string text) => text.ToUpperInvariant().Replace("ß", "SS");
}
