namespace Tessaroon.Rows;

/// <summary>Keys of the texts that the server's shop and season pass name.</summary>
public static class ShopKeys
{
    public const string NothingToBuy = "shop_refusal_full";
    public const string SeasonName = "battlepass_season_name";
    public const string SeasonLetterTitle = "battlepass_letter_title";
    public const string SeasonLetterBody = "battlepass_letter_body";
}
