namespace Tessaroon.Client;

/// <summary>Gives the texts of the game in the player's language.</summary>
public sealed class LanguageManager : Singleton<LanguageManager>
{
    public void Init() { }

    public string GetLanguageText(string key) => ConfKey.Get(key)?.English ?? key;
}
