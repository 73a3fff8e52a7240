namespace Tessaroon.Client;

/// <summary>The texts of a guide, in which {0} is the player's name.</summary>
internal static class GuideWords
{
    public static string Of(string key)
    {
        if (key == "") return "";
        var text = GameText.Of(key);
        try
        {
            return string.Format(text, Markup.Quote(PlayerModel.Instance.Name ?? ""));
        }
        catch (FormatException)
        {
            return text;
        }
    }
}
