namespace Tessaroon.Client;

/// <summary>The bread and iron that the watchtower makes.</summary>
public sealed class WatchtowerModel : Singleton<WatchtowerModel>
{
    public void SCBuildingWatchTower(SCBuildingWatchTower data) { }

    public void SCBuildingCurrencyChanged(SCBuildingCurrencyChanged data) { }

    public new void Clear() { }
}
