namespace Tessaroon.Rows;

/// <summary>The twelve languages. Only those with texts of their own are offered; a device set to another one gets English.</summary>
internal sealed class LanguageRows : RowSet
{
    private int count;

    protected override void Write()
    {
        Language("English", "en", "English", isOffered: true);
        Language("German", "de", "Deutsch", isOffered: true);
        Language("French", "fr", "Français");
        Language("Italian", "it", "Italiano");
        Language("Spanish", "es", "Español");
        Language("Portuguese", "pt", "Português");
        Language("Polish", "pl", "Polski");
        Language("Russian", "ru", "Русский");
        Language("Chinese", "zh", "简体中文");
        Language("TraditionalChinese", "zh-TW", "繁體中文");
        Language("Japanese", "ja", "日本語");
        Language("Korean", "ko", "한국어");
    }

    // Each language is named in itself, so that a player finds it whatever is set.
    private void Language(string column, string code, string ownName, bool isOffered = false)
    {
        Add(new ConfGameLanguage
        {
            sn = column,
            language = Text($"gamelanguage_{column.ToLowerInvariant()}_language", ownName, ownName),
            flag = isOffered ? column : "",
            localId = [code],
            serverId = code,
            isOpen = isOffered ? 1 : 0,
            mapIndex = count++,
        });
        Add(new ConfLanguageMapping { sn = code, serverId = isOffered ? code : "en" });
    }
}
