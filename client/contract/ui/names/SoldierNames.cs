/*
 * Holds five picture names that share the beginning battle_army_ and differ only in the colour at
 * the end, from blue to red.
 */
namespace Tessaroon.Client;

/// <summary>The names of the pictures of soldiers.</summary>
public static class SoldierNames
{
    public const string battle_army_blue = nameof(battle_army_blue);
    public const string battle_army_gold = nameof(battle_army_gold);
    public const string battle_army_green = nameof(battle_army_green);
    public const string battle_army_purple = nameof(battle_army_purple);
    public const string battle_army_red = nameof(battle_army_red);
}
