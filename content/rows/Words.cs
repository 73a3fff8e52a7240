namespace Tessaroon.Rows;

/// <summary>A text that has no key yet. A pair converts to it: <c>("Coffee", "Kaffee")</c>.</summary>
public readonly record struct Words(string English, string German)
{
    public static implicit operator Words((string English, string German) pair) => new(pair.English, pair.German);
}
