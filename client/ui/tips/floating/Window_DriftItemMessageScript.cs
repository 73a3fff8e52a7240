namespace Tessaroon.Client;

/// <summary>Floating amounts with their icon: what an item has brought.</summary>
public sealed class Window_DriftItemMessageScript : DriftView<DriftItemMessageItem>
{
    [Uncalled]
    public void OnOpen(string iconName, string numText, float tipHeight) => AddOneItem(tipHeight)?.InitInfo(iconName, numText);
}
