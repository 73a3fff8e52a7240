using System.Diagnostics.CodeAnalysis;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Tessaroon.Client;

public static partial class CommonUtil
{
    private const string LineBreak = "<br>";

    // Far more than any input of the game takes, and little enough to lay out within a frame.
    private const int LongestPlayerText = 2000;
    private const int LongestPlayerName = 32;

    [GeneratedRegex(@"(?:\r\n)+|\n+|(?:\r(?!\n))+")]
    private static partial Regex LineEnds { get; }

    [GeneratedRegex(@"\s+")]
    private static partial Regex Blanks { get; }

    /// <summary>Makes what the player typed ready to be sent: line breaks and emoji as tags, single blanks, rude words masked.</summary>
    public static string RegexContent(string value) => SentiWordsCheck(TagLine(value));

    /// <summary>The same without the masking.</summary>
    public static string TagLine(string value)
    {
        var text = TagEmoji(Blanks.Replace(LineEnds.Replace(value, LineBreak), " "));
        return text == LineBreak ? "" : text.Trim();
    }

    /// <summary>Puts the tag of each emoji in place of its typed code.</summary>
    public static string TagEmoji(string text) => ConfEmoji.array
        .Where(emoji => emoji.imageTxt.Length > 0 && emoji.spriteCode.Length > 0)
        .Aggregate(text, (done, emoji) => done.Replace(emoji.imageTxt, emoji.spriteCode));

    public static string SentiWordsCheck(string? content) => WordFilter.Mask(content ?? "", ConfFilterWord.array);

    /// <summary>
    /// Takes out size and style tags and cuts an endless text. Other tags stay: pass it through <see cref="Markup.Quote"/>.
    /// </summary>
    [return: NotNullIfNotNull(nameof(content))]
    public static string? FilterFontSizeTag(string? content, bool filterBr = false)
    {
        var text = SizeTagFilter.Apply(content);
        return StringTruncat(filterBr ? text?.Replace(LineBreak, " ").Trim() : text, LongestPlayerText, "");
    }

    /// <summary>A name as it may stand among our own mark-up: on one line, of a bounded length, and with no tag at work.</summary>
    public static string AsPlayerName(string? name) =>
        Markup.Quote(Blanks.Replace(StringTruncat(name ?? "", LongestPlayerName, "…"), " "));

    /// <summary>A character of two code units is never cut in half.</summary>
    [return: NotNullIfNotNull(nameof(oldStr))]
    public static string? StringTruncat(string? oldStr, int maxLength, string? endWith)
    {
        if (string.IsNullOrEmpty(oldStr)) return oldStr;
        if (maxLength < 1) throw new ArgumentException("string length must > [0] ");
        if (oldStr.Length <= maxLength) return oldStr;
        return oldStr[..(char.IsHighSurrogate(oldStr[maxLength - 1]) ? maxLength - 1 : maxLength)] + endWith;
    }

    public static string SetGlobalRankFormat(int rank) => GameText.Of("raids_rank_panel_desc_004", rank == 0 ? "-" : $"{rank}");

    /// <summary>The line for an alliance event, with the players' names escaped. A message that cannot be read gives no text.</summary>
    /// <param name="br">Each attacker of a report gets a line of his own; else all stand in one.</param>
    public static string CreateAllianceChatSysMsg(string? jsonstr, bool br)
    {
        if (string.IsNullOrEmpty(jsonstr)) return "";
        try
        {
            var line = AllianceLine.Parse(jsonstr);
            if (line.Type == AllianceNotices.TitanAttacker) EngineLog.Info("---------------");
            if (ConfAllianceNotice.Get(line.Type) is not { } row) return "";
            if (line.Type is AllianceNotices.TitanAttacker or AllianceNotices.WarAttacker)
            {
                return GameText.Of(row.notice) + AttackerLines(line.ReadAttackers(), br);
            }

            return GameText.Of(row.notice, [.. (line.Params ?? []).Select(AsPlayerText)]);
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            Log.Error("An alliance message is malformed", exception.Message);
            return "";
        }
    }

    private static string AttackerLines(IEnumerable<AllianceLine.Attacker?> attackers, bool br)
    {
        var lines =
            from place in attackers.Index()
            where place.Item is not null
            let texts = (Name: AsPlayerText(place.Item.Name), Damage: AsPlayerText(place.Item.Damage))
            select GameText.Of("alliance_notice_damage_007", place.Index + 1, texts.Name, texts.Damage);
        return string.Concat(lines.Select((line, index) => (br ? LineBreak : index == 0 ? " " : "; ") + line));
    }

    private static string AsPlayerText(object value) => Markup.Quote(FilterFontSizeTag($"{value}"));
}
