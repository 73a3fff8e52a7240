using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Client;

/// <summary>Gives the texts of the game in the player's language.</summary>
public sealed class LanguageManager : Singleton<LanguageManager>
{
    public const string saveLanguageTypeName = "SaveLanguageType";
    private const string DefaultLanguage = "en";

    public LanguageType LanguageType { get; private set; }

    /// <summary>The server's id of the language that was chosen last.</summary>
    public string languageSn { get; private set; } = "";

    public void Init() => LanguageType = GameConfigManager.Instance.LanguageType;

    public void SetLanguageType(string serverId)
    {
        languageSn = serverId;
        Settings.Set(saveLanguageTypeName, serverId);
        Fonts.Language = serverId;
    }

    /// <summary>An unknown key comes back as it is. No key gives null, and so does a text that does not fit its arguments.</summary>
    /// <remarks>Many callers hand in a key or a finished text, so only words joined by underscores are reported as missing.</remarks>
    [return: NotNullIfNotNull(nameof(key))]
    public string? GetLanguageText(string? key, params ReadOnlySpan<object?> arguments)
    {
        if (string.IsNullOrEmpty(key)) return null;
        if (ConfKey.Get(key) is not { } row)
        {
            if (LooksLikeKey(key)) ReportMissing(key);
            return key;
        }

        var text = Column(row, CurrentLanguage());
        if (arguments.IsEmpty) return text;
        try
        {
            return string.Format(text, arguments);
        }
        catch (FormatException failure)
        {
            EngineLog.Error($"key表 文本{key}Error:{failure.Message}");

            // The data check rules this out, and a label shows null as empty: callers need not ask.
            return null!;
        }
    }

    /// <summary>Before the tables are loaded every key is unknown, and none is missing.</summary>
    internal static void ReportMissing(string key)
    {
        if (ConfKey.array.Count > 0) Gaps.Report($"There is no text for the key {key}");
    }

    private static bool LooksLikeKey(string text) => text.Contains('_') && text.All(sign => sign == '_' || char.IsAsciiLetterOrDigit(sign));

    private static string? CurrentLanguage()
    {
        var player = PlayerModel.Instance;
        if (player.LanguageSetting is null)
            player.SetLanguageSetting(Settings.GetText(saveLanguageTypeName) is { Length: > 0 } saved ? saved : DefaultLanguage);
        return player.LanguageSetting;
    }

    private static string Column(ConfKey row, string? language) => language switch
    {
        nameof(row.Chinese) => row.Chinese,
        nameof(row.German) => row.German,
        nameof(row.French) => row.French,
        nameof(row.Italian) => row.Italian,
        nameof(row.Russian) => row.Russian,
        nameof(row.Polish) => row.Polish,
        nameof(row.Korean) => row.Korean,
        nameof(row.Spanish) => row.Spanish,
        nameof(row.Portuguese) => row.Portuguese,
        nameof(row.Japanese) => row.Japanese,
        nameof(row.TraditionalChinese) => row.TraditionalChinese,
        _ => row.English,
    };
}
