/*
 * Packs each text style into one string whose fields are split by a vertical bar. Every string
 * begins with the name of its own constant, which is also the name of its value in Styles, so the
 * three must change together. None has no string.
 */
namespace Tessaroon.Client;

/// <summary>Named text styles, each as name, font, colour, size (0 keeps the label's), font style and material.</summary>
public static class CSS
{
    /// <summary>
    /// The 18 is only in the name: size 0 leaves the label's own.
    /// </summary>
    public const string STYLE_BLACK_18_GLOW = "STYLE_BLACK_18_GLOW|mnjzy|0.7686275,0.7215686,0.6078432,1|0|Normal|UI";
    /// <summary>
    /// The colour is red, green, blue and opacity from 0 to 1, here 255, 247 and 216 of 255, fully
    /// opaque.
    /// </summary>
    public const string STYLE_BLACK_24_NORMAL = "STYLE_BLACK_24_NORMAL|mnjzy|1,0.9686275,0.8470588,1|24|Normal|UI";
    public const string STYLE_BLACK_24_RED = "STYLE_BLACK_24_RED|mnjzy|0.6941177,0.05490196,0,1|24|Normal|UI";
    public const string STYLE_BLACK_24_YELLOW = "STYLE_BLACK_24_YELLOW|mnjzy|0.9490196,0.7411765,0.1137255,1|24|Normal|UI";
    public const string STYLE_BLACK_24_GREEN = "STYLE_BLACK_24_GREEN|mnjzy|0.02745098,0.9019608,0.2078431,1|24|Normal|UI";
    public const string STYLE_BLACK_24_WHITE = "STYLE_BLACK_24_WHITE|mnjzy|0.9960784,0.9960784,0.9960784,1|24|Normal|UI";
    /// <summary>
    /// The only style here that is partly transparent, with an opacity of about 0.53.
    /// </summary>
    public const string STYLE_BLACK_24_PURPLE = "STYLE_BLACK_24_PURPLE|mnjzy|1,0.02962806,0.8851373,0.5333334|24|Normal|UI";
    public const string STYLE_BLACK_24_GRAY = "STYLE_BLACK_24_GRAY|mnjzy|0.7450981,0.7882353,0.8117647,1|24|Normal|UI";
    /// <summary>
    /// A slate grey in fact: 91, 98 and 113 of 255.
    /// </summary>
    public const string STYLE_BLACK_24_BLACK = "STYLE_BLACK_24_BLACK|mnjzy|0.3568628,0.3843137,0.4431373,1|24|Normal|UI";
    public const string STYLE_BLACK_18_RED_NUMBER = "STYLE_BLACK_18_RED_NUMBER|redNum|1,1,1,1|0|Normal|Sprite";

    public enum Styles
    {
        None = 0,
        STYLE_BLACK_18_GLOW = 1,
        STYLE_BLACK_24_NORMAL = 2,
        STYLE_BLACK_24_RED = 3,
        STYLE_BLACK_24_YELLOW = 4,
        STYLE_BLACK_24_GREEN = 5,
        STYLE_BLACK_24_WHITE = 6,
        STYLE_BLACK_24_PURPLE = 7,
        STYLE_BLACK_24_GRAY = 8,
        STYLE_BLACK_24_BLACK = 9,
        STYLE_BLACK_18_RED_NUMBER = 10,
    }
}
