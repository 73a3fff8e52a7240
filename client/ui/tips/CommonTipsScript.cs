/*
 * Writes its lines, hiding an empty one, before it pops up, because the bubble measures itself
 * with the words in place.
 */
namespace Tessaroon.Client;

/// <summary>The tip with a title and a text.</summary>
public sealed class CommonTipsScript : TipBubble
{
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Text_Info")] private readonly Text Text_Info = null!;

    public void InitCommonTipUI(string? titleID, string? infoID, Vector2 point, bool istask)
    {
        Write(Text_Name, titleID);
        Write(Text_Info, infoID);
        PopUpAtWorld(point);
    }
}
