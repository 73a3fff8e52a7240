namespace Tessaroon.Client;

/// <summary>A world map, by its number.</summary>
public enum Season
{
    S1 = 1,
    S2 = 2,
    S3 = 3,
}
