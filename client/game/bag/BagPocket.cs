namespace Tessaroon.Client;

/// <summary>The tabs of the bag, from left to right.</summary>
public enum BagPocket
{
    All,
    Supplies,
    Battle,
    Growth,
    Materials,
    Troops,
}
