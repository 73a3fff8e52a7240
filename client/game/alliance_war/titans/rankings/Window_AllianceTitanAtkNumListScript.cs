namespace Tessaroon.Client;

/// <summary>Those who have attacked the titan, the most eager first.</summary>
[Window(
    WindowType.Window_AllianceTitanAtkNumList, "Window_Alliance/Window_AllianceTitanAtkNumList", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_AllianceTitanAtkNumListScript : TitanRankingWindow
{
    protected override List<AllianceTitanEvent> Attackers => Hunt.GetTopAllianceTitanAtkNumList();
}
