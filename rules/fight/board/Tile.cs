namespace Tessaroon.Rules;

/// <summary>What lies in a cell of the board. The five colours have the numbers of their elements.</summary>
public enum Tile : byte
{
    None,
    Ember,
    Sprout,
    Drop,
    Moony,
    Sunny,

    /// <summary>Clears its row.</summary>
    Line,

    /// <summary>Clears its row and its column.</summary>
    Cross,
}
