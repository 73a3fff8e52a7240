namespace Tessaroon.Art;

/// <summary>One giant for each element.</summary>
public static partial class Titans
{
    public static IReadOnlyList<TitanArt> All => field ??= [Cinderbelly, Soaker, Grumblewood, Daybreaker, Underbed];
}
