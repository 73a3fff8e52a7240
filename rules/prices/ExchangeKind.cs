namespace Tessaroon.Rules;

/// <summary>The <c>funcType</c> of a <see cref="CSExchangeFunc"/>, which asks for something with gems for what is missing.</summary>
public enum ExchangeKind
{
    Build = 1,
    Upgrade = 2,
    Research = 3,
    Craft = 4,
    FeedTroop = 8,
    TrainHero = 9,
    AscendHero = 10,

    /// <summary>Bread and iron are both missing. The server makes no difference between this and <see cref="Farewell"/>.</summary>
    FarewellShortOfBoth = 11,
    Farewell = 12,

    /// <summary>As with the farewells.</summary>
    LearnTalentShortOfBoth = 13,
    LearnTalent = 14,
    FeedArtifact = 17,
    EvolveArtifact = 18,
    Convert = 19,
}
