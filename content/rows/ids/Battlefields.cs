namespace Tessaroon.Rows;

/// <summary>The column <c>battlefield</c> of <see cref="ConfLevelInfo"/>: the stage on which a level is fought.</summary>
public static class Battlefields
{
    public const int Meadow = 1;
    public const int Town = 2;
    public const int Desert = 3;
    public const int Snow = 4;
    public const int Graveyard = 5;
}
