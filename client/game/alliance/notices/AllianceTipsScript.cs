namespace Tessaroon.Client;

/// <summary>Explains a figure of an alliance.</summary>
public sealed class AllianceTipsScript : TipBubble
{
    [Child("Text_Title")] private readonly Text Text_Title = null!;
    [Child("Text_Info")] private readonly Text Text_Info = null!;

    public void InitTip(string title, string desc, Vector2 point)
    {
        Write(Text_Title, title);
        Write(Text_Info, desc);
        PopUpAtWorld(point);
    }
}
