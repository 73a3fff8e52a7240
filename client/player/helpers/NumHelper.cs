using System.Globalization;

namespace Tessaroon.Client;

/// <summary>Writes every amount. Large ones are cut, never rounded up, so that a label does not promise more than there is.</summary>
public static class NumHelper
{
    /// <summary>Plain up to 99999, then "100K" to "9999K", then "10M" and on.</summary>
    public static string ToNumberString(long num) => Shorten(num, 100_000);

    /// <summary>For small cells: thousands begin at "10K".</summary>
    public static string ToBoxNumberString(long num) => Shorten(num, 10_000);

    /// <summary>Every digit, for the tip that explains a shortened label.</summary>
    public static string ToExactString(long num) => num.ToString(CultureInfo.InvariantCulture);

    /// <summary>One to ten as a single Roman numeral; anything else gives no text.</summary>
    [Uncalled]
    public static string ToRome(int num) => num is >= 1 and <= 10 ? ((char)('Ⅰ' + num - 1)).ToString() : "";

    private static string Shorten(long num, int thousandsFrom)
    {
        if (num >= 10_000_000) return $"{num / 1_000_000}M";
        return num >= thousandsFrom ? $"{num / 1000}K" : ToExactString(num);
    }
}
