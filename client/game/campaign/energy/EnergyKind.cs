namespace Tessaroon.Client;

/// <summary>An energy with the drink that refills it, and the keys of the words with which the drink is offered.</summary>
/// <param name="Interval">Milliseconds for one unit to come back; 0 if none does.</param>
internal sealed record EnergyKind(
    int Drink, string IconName, string TitleKey, string InfoKey, Func<PlayerModel, (int Amount, int Most, long Since)> Stock, long Interval)
{
    public static readonly Colour ShortColour = UIColor.red3;

    public static readonly EnergyKind Pve = new(
        ItemIds.Coffee, "icon_token_pve", "UI_Window_BagScript_11", "UI_Window_BagScript_12",
        player => (player.PveEnergy, player.Max_PveEnergy, player.Last_PveEnergy_Time), RefillTimes.Energy);

    public static readonly EnergyKind Raid = new(
        ItemIds.Juice, "icon_token_pvp", "UI_Window_BagScript_13", "UI_Window_BagScript_14",
        player => (player.RaidEnergy, player.Max_RaidEnergy, player.Last_RaidEnergy_Time), RefillTimes.RaidFlag);

    public static readonly EnergyKind Titan = new(
        ItemIds.WakeUpCan, "icon_token_alliance_boss", "UI_Window_BagScript_15", "UI_Window_BagScript_16",
        player => (player.BossEnergy, player.Max_BossEnergy, player.Last_BossEnergy_Time), RefillTimes.TitanHorn);

    public static readonly EnergyKind Tower = new(
        ItemIds.GoldenCup, "icon_token_babel", "item_name_4005", "item_desc_4005",
        player => (player.BTEnergy, CommonUtil.GetMaxBTEnergy(), player.Last_BTEnergy_Time), Interval: 0);

    public Sprite? Icon => AssetManager.Instance.LoadSpriteItem(IconType.Token, IconName);
    public int Amount => Stock(PlayerModel.Instance).Amount;
    public int Most => Stock(PlayerModel.Instance).Most;
    public string AmountOfMost => $"{NumHelper.ToNumberString(Amount)}/{NumHelper.ToNumberString(Most)}";

    public int SecondsUntilFull =>
        (int)Math.Ceiling(TimeHelper.AllSecs(Stock(PlayerModel.Instance).Since + Math.Max(Most - Amount, 0) * Interval));

    /// <summary>Until one more is there.</summary>
    public int SecondsUntilNext => (int)Math.Ceiling(TimeHelper.AllSecs(Stock(PlayerModel.Instance).Since + Interval));

    public static EnergyKind? OfDrink(int item) => Array.Find([Pve, Raid, Titan, Tower], kind => kind.Drink == item);

    public static EnergyKind Of(EnergyType type) => type switch
    {
        EnergyType.PvpEnergy or EnergyType.MineEnergy => Raid,
        EnergyType.BTEnergy => Tower,
        EnergyType.TitanEnergy => Titan,
        _ => Pve,
    };
}
