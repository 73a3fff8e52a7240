/*
 * Turns a text or a key into a floating line, unless DriftView finds the last one too young.
 */
namespace Tessaroon.Client;

/// <summary>Floating texts: refusals and errors.</summary>
public sealed class Window_DriftMessageScript : DriftView
{
    public void OnOpen(string? context, float tipHeight, bool isKey)
    {
        // The check for an empty text comes first, as AddOneItem would start the one-second
        // interval and make older lines vanish.
        if (TextOf(context, isKey) is { Length: > 0 } text) AddOneItem<DriftMessageItem>(tipHeight)?.InitInfo(text);
    }
}
