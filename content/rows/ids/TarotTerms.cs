namespace Tessaroon.Rows;

/// <summary>What a city needs before the tarot comes to it.</summary>
public static class TarotTerms
{
    public const int HallLevel = 4;
}
