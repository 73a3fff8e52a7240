/*
 * Writes a title and two lines of text into the bubble, then pops it up at a point of the world.
 */
namespace Tessaroon.Client;

/// <summary>The tip with the chances of a drop.</summary>
[View(GameUINames.DropProbabilityTips)]
public sealed class DropProbabilityTipsScript : TipBubble
{
    [Child("Text_Title1")] private readonly Text Text_Title1 = null!;
    [Child("Text_Info2")] private readonly Text Text_Info2 = null!;
    [Child("Text_Info3")] private readonly Text Text_Info3 = null!;

    public void InitTipUI(string? title, string? info1, string? info2, Vector2 point)
    {
        Write(Text_Title1, title);
        // The numbers are shifted by one: info1 belongs to Text_Info2 and info2 to Text_Info3.
        Write(Text_Info2, info1);
        Write(Text_Info3, info2);
        PopUpAtWorld(point);
    }
}
