namespace Tessaroon.Rules;

/// <summary>What both ends know of raids.</summary>
public static class RaidRules
{
    /// <summary>Won raids that fill the raid box.</summary>
    public const int WinsForBox = 5;
}
