namespace Tessaroon.Client;

/// <summary>A rare titan brings something special.</summary>
public enum TitanType
{
    None = 0,
    Ordinary = 1,
    Rare = 2,
}
