namespace Tessaroon.Rows;

/// <summary>Keys of what is sold: packs (<see cref="ConfRechargePackage"/>), drops and decorations of the head picture.</summary>
public static class ShopIds
{
    public const int VipMonth = 201;
    public const int VipQuarter = 202;
    public const int SeasonPass = 301;

    public const int VipDailyDrop = 700_001;
    public const int FilmChestDrop = 1_000_098;
    public const int FilmDrop = 1_000_099;

    public const int VipBackground = 151;
    public const int SeasonBackground = 152;
    public const int SeasonPin = 351;
}
