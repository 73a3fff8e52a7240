/*
 * Fills up to six lines with texts that arrive finished, since no key is looked up here, and then
 * pops up at a point in world units.
 */
namespace Tessaroon.Client;

/// <summary>The tip with up to three titled sections.</summary>
public sealed class SummonTipsScript : TipBubble
{
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Text_Info")] private readonly Text Text_Info = null!;
    [Child("Text_Name2")] private readonly Text Text_Name2 = null!;
    [Child("Text_Info2")] private readonly Text Text_Info2 = null!;
    [Child("Text_Name3")] private readonly Text Text_Name3 = null!;
    [Child("Text_Info3")] private readonly Text Text_Info3 = null!;

    public void InitCommonTipUI(
        string? titleID, string? infoID, string? titleID2, string? infoID2, string? title3, string? info3, Vector2 point)
    {
        // Unlike the lines below, the first title keeps its active flag when it is empty, because
        // it does not go through Write.
        Text_Name.Value = titleID ?? "";
        Write(Text_Info, infoID);
        Write(Text_Name2, titleID2);
        Write(Text_Info2, infoID2);
        Write(Text_Name3, title3);
        Write(Text_Info3, info3);
        PopUpAtWorld(point);
    }
}
