namespace Tessaroon.Client;

/// <summary>The colours of figures in the windows in which something grows.</summary>
public static class GrowthColours
{
    public static readonly Colour Red = Colour.Parse("#FF8F85");

    public static Colour OfGain(int gain) => gain > 0 ? UIColor.green1 : Colour.White;

    public static Colour OfPrice(long price, long stock)
    {
        if (price == 0) return Colour.White;
        return price > stock ? Red : UIColor.green1;
    }
}
