namespace Tessaroon.Rules;

/// <summary>Why a building cannot be built, upgraded or converted.</summary>
public enum Obstacle
{
    None,

    /// <summary>The type is switched off.</summary>
    Closed,

    WrongPlot,
    HallTooLow,

    /// <summary>The City Hall allows no more of the type.</summary>
    TooMany,

    TopLevel,

    /// <summary>The building has yet to grow to the level at which it converts.</summary>
    LevelTooLow,
}
