namespace Tessaroon.Client;

internal static class GameText
{
    /// <summary>The text in the player's language; empty for no key.</summary>
    public static string Of(string? key, params ReadOnlySpan<object?> arguments) =>
        LanguageManager.Instance.GetLanguageText(key, arguments) ?? "";
}
