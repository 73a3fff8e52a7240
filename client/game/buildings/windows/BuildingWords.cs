namespace Tessaroon.Client;

/// <summary>How the building windows put things.</summary>
internal static class BuildingWords
{
    public static string Level(int level) => GameText.Of("building_more_panel_title_001", level);

    public static string Duration(int seconds) => TimeHelper.ToTimeText4(Math.Max(seconds, 0)).TrimEnd();

    public static string Price(long amount) =>
        amount < 1 ? GameText.Of("building_button_free_txt_001") : NumHelper.ToNumberString(amount);

    /// <summary>Red on paper.</summary>
    public static string Lacking(string text) => $"<color=#C93A28>{text}</color>";

    public static string? IconOf(int resource) => ConfGameResource.Get(resource)?.resIcon;
}
