namespace Tessaroon.Client;

/// <summary>All about one troop.</summary>
public sealed class Window_TroopInfoScript : UIWindow
{
    public record struct Param(TroopData TroopData, OpenTroopInfoType OpenTroopInfoType);
}
