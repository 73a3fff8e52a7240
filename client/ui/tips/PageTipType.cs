namespace Tessaroon.Client;

/// <summary>The page that an item tip is shown on, which decides what it tells.</summary>
public enum PageTipType
{
    Common = 0,
    Inventory = 1,
    EditTeam = 2,
}
