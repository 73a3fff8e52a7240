namespace Tessaroon.Client;

/// <summary>A troop learns from others of its element.</summary>
public sealed class Window_TroopLevelUpScript
{
    public record struct Param(TroopData TroopData);
}
