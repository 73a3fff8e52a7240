/*
 * Picks the numeral by its position; counts outside 0 to 9 give empty text.
 */
namespace Tessaroon.Client;

/// <summary>Chinese numerals.</summary>
public static class LangUtil
{
    private const string Digits = "零一二三四五六七八九";

    public static string GetWordByCount(int count) => count is >= 0 and <= 9 ? Digits[count].ToString() : "";
}
