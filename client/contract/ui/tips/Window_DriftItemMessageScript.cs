namespace Tessaroon.Client;

/// <summary>Floating amounts with their icon: what an item has brought.</summary>
[View(GameUINames.UseItemTips)]
public sealed class Window_DriftItemMessageScript : DriftView
{
    public void OnOpen(string iconName, string numText, float tipHeight) => AddOneItem<DriftItemMessageItem>(tipHeight)?.InitInfo(iconName, numText);
}
