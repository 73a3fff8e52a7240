namespace Tessaroon.Client;

/// <summary>The orders of the hero list.</summary>
public enum HeroListSortType
{
    Power = 0,
    Element = 1,
    Name = 2,
    Class = 3,
}
