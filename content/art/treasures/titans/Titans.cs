namespace Tessaroon.Art;

/// <summary>One giant for each element. They rose too early, and they are not in the mood.</summary>
public static partial class Titans
{
    public static IReadOnlyList<TitanArt> All => field ??= [Cinderbelly, Soaker, Grumblewood, Daybreaker, Underbed];
}
