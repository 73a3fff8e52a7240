namespace Tessaroon.Client;

/// <summary>Colours as numbers 0xRRGGBB, by quality, nation and multiplier.</summary>
public static class ColorUtil
{
    public const int QUALITY_COLOR_NUMBER = 6;
    public const uint LABEL_TITLE = 0xFFE377;
    public const uint LABEL_SUBTITLE = 0xF1D771;
    public const uint LABEL_NORMAL = 0xBEB3A1;
    public const uint WHITE = 0xFFFFFF;
    public const string BLACK = "#000000";
    public const uint RED = 0xFF0000;
    public const uint GREEN = 0x00FF00;
    public const uint BLUE = 0x0000FF;
    public const uint GREY = 0x000000;
    public const uint YELLOW = 0xFECB00;

    private const uint Unknown = 0x999999;

    public static uint getColorByQuality(int quality) => quality switch
    {
        2 => 0x53BBE3,
        3 => 0x73AE46,
        4 => 0xE5B54C,
        5 => 0xED0000,
        6 or 11 => 0xD48DFF,
        7 => 0xB9B9B9,
        _ => WHITE,
    };

    public static string getColorByQualityHtml(int quality) => $"#{getColorByQuality(quality):x6}";

    public static uint getColorByCountry(int nation) => nation switch
    {
        1 or 5 or 7 => 0x2666D1,
        2 or 8 => 0x0CFF00,
        3 or 6 or 9 => 0xFF7E00,
        4 => 0xDD54FF,
        10 or 11 => 0xFFFF00,
        _ => Unknown,
    };

    public static uint getColorByMultiple(int multiplier) => multiplier switch
    {
        1 => WHITE,
        2 => 0xFFCC00,
        3 or 4 => 0xFF5400,
        >= 5 and <= 10 => 0xFF5EF9,
        _ => Unknown,
    };

    public static string addHtmlColor(string color, string text) => $"<font color='{color}'>{text}</font>";
}
