namespace Tessaroon.Rules;

/// <summary>What both ends know of raids.</summary>
public static class RaidRules
{
    /// <summary>Won raids that fill the raid box.</summary>
    public const int WinsForBox = 5;

    /// <summary>The medals that a player gains by a win, whether they attack or defend.</summary>
    public static int Gain(int own, int others) => Math.Clamp((500 + others - own) / 20, 10, 40);

    /// <summary>The medals that a player loses. Nobody has less than none.</summary>
    public static int Loss(int own, int others) => Math.Min(own, Math.Clamp((300 + own - others) / 20, 5, 25));
}
