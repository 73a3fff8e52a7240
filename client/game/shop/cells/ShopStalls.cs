namespace Tessaroon.Client;

/// <summary>The row of the two decorations on sale.</summary>
public sealed class ShopStalls : Component
{
    [Child("Stall1")] private readonly ShopAvatarItemScript first = null!;
    [Child("Stall2")] private readonly ShopAvatarItemScript second = null!;

    public void Show()
    {
        first.SetData(GiftModel.Instance.AvatarGiftInfo1);
        second.SetData(GiftModel.Instance.AvatarGiftInfo2);
    }
}
