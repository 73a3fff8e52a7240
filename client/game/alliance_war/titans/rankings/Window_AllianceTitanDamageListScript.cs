namespace Tessaroon.Client;

/// <summary>All members by the damage that they have done to the titan.</summary>
[Window(
    WindowType.Window_AllianceTitanDamageList, "Window_Alliance/Window_AllianceTitanDamageList", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_AllianceTitanDamageListScript : TitanRankingWindow
{
    protected override List<AllianceTitanEvent> Attackers => Hunt.GetAllianceTitanDamageList();
}
