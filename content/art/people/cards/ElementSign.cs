namespace Tessaroon.Art;

/// <summary>The sign of each element, 40 units wide around the origin.</summary>
public static class ElementSign
{
    public static string Path(Element element) => element switch
    {
        Element.Fire =>
            "M2,-20 C4,-10 16,-6 15,6 C14,16 7,19 0,19 C-8,19 -15,14 -15,5 C-15,-2 -10,-5 -9,-11 C-5,-9 -4,-6 -4,-3 C0,-7 2,-13 2,-20Z",
        Element.Water => "M0,-20 C6,-9 14,-3 14,6 C14,14 8,19 0,19 C-8,19 -14,14 -14,6 C-14,-3 -6,-9 0,-20Z",
        Element.Nature => "M15,-17 C18,2 12,14 -2,14 C-6,14 -9,13 -10,11 L-15,18 L-18,14 L-12,7 C-16,-8 -4,-16 15,-17Z",
        Element.Light =>
            "M0,-20 L5,-11 L14,-14 L11,-5 L20,0 L11,5 L14,14 L5,11 L0,20 L-5,11 L-14,14 L-11,5 L-20,0 L-11,-5 L-14,-14 L-5,-11Z",
        _ => "M6,-18 C-8,-20 -18,-10 -17,2 C-16,14 -4,20 6,17 C11,16 15,12 17,8 C8,11 -1,7 -2,-3 C-2,-10 1,-15 6,-18Z",
    };
}
