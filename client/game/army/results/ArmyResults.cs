namespace Tessaroon.Client;

/// <summary>Headings and rows of the windows that show what a troop or an artifact has gained.</summary>
internal static class ArmyResults
{
    public static string LevelHeading(int before, int after) =>
        after > before ? GameText.Of("army_result_level", after) : GameText.Of("army_result_learnt");

    public static ValueChange Level(int before, int after) => new(Icon("Rise"), "UI_Window_HeroInfoScript_01", before, after);

    public static ValueChange Power(int before, int after) => new(Icon("Battle"), "ui_tips_title_Power", before, after);

    public static ValueChange Points(BuffKind kind, int before, int after) =>
        new(GameIcon.Of(IconType.TroopsIcon, kind.Icon), kind.TitleKey, before, after);

    public static ValueChange Percent(BuffKind kind, int before, int after) => Points(kind, before, after) with { Unit = GameText.Of("percent", "") };

    private static Sprite? Icon(string name) => AssetManager.Instance.LoadSpriteItem("icons", name);
}
