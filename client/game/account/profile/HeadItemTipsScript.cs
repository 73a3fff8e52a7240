namespace Tessaroon.Client;

/// <summary>Names a frame, picture or pin, and shows it on the player's own portrait.</summary>
public sealed class HeadItemTipsScript : TipBubble
{
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Room/Rect_NowHead")] private readonly PortraitView portrait = null!;

    public void InitTipUI(int sn, Vector2 point)
    {
        var row = ConfHeadPhoto.Get(sn);
        Write(Text_Name, row is null ? null : GameText.Of(row.name));
        portrait.ShowOwn();
        if (row is not null) portrait.TryOn(sn);
        PopUpAtWorld(point);
    }
}
