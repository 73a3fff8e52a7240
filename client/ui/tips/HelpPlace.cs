namespace Tessaroon.Client;

/// <summary>Where a <see cref="ResourceHelp"/> is read.</summary>
public enum HelpPlace
{
    /// <summary>On an amount that the player owns, and wherever nothing else is said.</summary>
    Counter,

    /// <summary>On the strip above the raids.</summary>
    RaidStrip,

    /// <summary>On a reward or a price, where the tables choose the texts.</summary>
    Reward,

    FightResult,
}
