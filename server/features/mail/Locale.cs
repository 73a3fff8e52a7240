using System.Globalization;

namespace Tessaroon.Server;

/// <summary>The language that a player's latest login named. Finished texts, such as letters, are sent in it.</summary>
internal sealed class Locale
{
    public bool IsGerman { get; set; }

    internal string Code => IsGerman ? "de" : "en";

    public string Wording(ConfKey row) => IsGerman ? row.German : row.English;

    public void Choose(string? language) => IsGerman = language == "de";

    /// <summary>A letter may outlive its text, or the text may gain an argument; it is then shown as far as it goes.</summary>
    public string Text(string key, IReadOnlyList<string> arguments)
    {
        if (GameRows.Shipped.Get<ConfKey>(key) is not { } row) return key;

        var text = Wording(row);
        try
        {
            return string.Format(CultureInfo.InvariantCulture, text, [.. arguments]);
        }
        catch (FormatException)
        {
            return text;
        }
    }
}
