namespace Tessaroon.Client;

/// <summary>The player's own portrait in its layers, on which other frames, pictures and pins can be tried.</summary>
public sealed class PortraitView : Component
{
    [Child("ImageHeadMask/Image_NowHead")] public readonly Image Picture = null!;

    [Child("Image_NowHeadBg")] private readonly Image frame = null!;
    [Child("Ring")] private readonly Image ring = null!;
    [Child("Image_NowHeadPin")] private readonly Image pin = null!;

    public void ShowOwn()
    {
        var own = PlayerAvatarModel.Instance;
        ShowFrame((int)own.GetAcatarBgId());
        Show(pin, own.HeadPinSprite());
        own.HeadSprite(Picture);
    }

    /// <param name="sn">A row of <see cref="ConfHeadPhoto"/>, or <see cref="AvatarParts.NoPin"/>.</param>
    public void TryOn(int sn)
    {
        var row = ConfHeadPhoto.Get(sn);
        if (row?.type == AvatarParts.Frame) ShowFrame(sn);
        else if (row?.type == AvatarParts.Picture) Picture.SetSprite(IconType.HeroPhoto, row.image);
        else if (row?.type == AvatarParts.Pin || sn == AvatarParts.NoPin) Show(pin, CommonUtil.HeadPin(sn));
    }

    /// <summary>Without a sprite the layer is hidden.</summary>
    internal static void Show(Image layer, Sprite? sprite)
    {
        layer.Sprite = sprite;
        layer.SceneObject.Active = sprite is not null;
    }

    private void ShowFrame(int sn)
    {
        Show(frame, CommonUtil.HeadBackground(sn));
        ring.Sprite = CommonUtil.HeadRing(sn);
    }
}
