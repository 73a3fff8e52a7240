namespace Tessaroon.Client;

/// <summary>The orders of the troop list.</summary>
public enum TroopListSortType
{
    Rarity = 0,
    Element = 1,
}
