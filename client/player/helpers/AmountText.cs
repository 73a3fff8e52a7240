using System.Globalization;

namespace Tessaroon.Client;

/// <summary>Amounts with their thousands parted as the player's language does it.</summary>
public static class AmountText
{
    private const long Shortened = 10_000_000;

    public static string Whole(long amount) =>
        amount.ToString("N0", CultureInfo.InvariantCulture).Replace(",", CommonUtil.TextOf("thousands_separator"));

    /// <summary>"12,400", and from ten million on "12M".</summary>
    public static string Short(long amount) => amount < Shortened ? Whole(amount) : $"{Whole(amount / 1_000_000)}M";
}
