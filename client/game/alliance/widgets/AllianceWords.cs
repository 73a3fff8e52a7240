namespace Tessaroon.Client;

/// <summary>The texts that several of the alliance's windows put together.</summary>
internal static class AllianceWords
{
    /// <summary>Its mark-up is escaped; only line breaks and emoji still work.</summary>
    public static string Notice(string notice) => ChatWords.Shown(CommonUtil.RegexContent(notice));

    /// <summary>A description or the words of a request, with all mark-up escaped.</summary>
    public static string Plain(string text) => Markup.Quote(CommonUtil.FilterFontSizeTag(text, filterBr: true));

    public static string Rank(AllianceMemberType rank) => GameText.Of(ConfAllianceRank.Get((int)rank)?.name);
}
