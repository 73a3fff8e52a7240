namespace Tessaroon.Client;

/// <summary>The colours of figures in the windows in which something grows.</summary>
public static class GrowthColours
{
    private static readonly Colour Green = CommonUtil.GetColorFromHtml("#ADFF31"), Red = CommonUtil.GetColorFromHtml("#FF8F85");

    public static Colour OfGain(int gain) => gain > 0 ? Green : Colour.White;

    public static Colour OfPrice(long price, long stock) => price == 0 ? Colour.White : price > stock ? Red : Green;
}
