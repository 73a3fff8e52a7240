namespace Tessaroon.Client;

/// <summary>Floating texts with an amount of energy or of war tokens.</summary>
public sealed class Window_DriftImageMessageScript : DriftView
{
    public void OnOpen(string context, string numtext, string img, float tipHeight, bool isKey) =>
        AddOneItem<DriftImageMessageItem>(tipHeight)?.InitInfo(TextOf(context, isKey), numtext, img);
}
