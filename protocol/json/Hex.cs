namespace Tessaroon.Protocol;

/// <summary>Bytes as people type them.</summary>
public static class Hex
{
    /// <summary>Takes pairs of digits in either case, with any white space; null for anything else.</summary>
    public static byte[]? Parse(string text)
    {
        var digits = string.Concat(text.Where(letter => !char.IsWhiteSpace(letter)));
        return digits.Length % 2 == 0 && digits.All(char.IsAsciiHexDigit) ? Convert.FromHexString(digits) : null;
    }
}
