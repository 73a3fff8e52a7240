namespace Tessaroon.Client;

/// <summary>The player's own portrait in its layers, on which other frames, pictures and pins can be tried.</summary>
public sealed class PortraitView : Component
{
    [Child("ImageHeadMask/Image_NowHead")] public readonly Image Picture = null!;

    [Child("Image_NowHeadBg")] private readonly Image Frame = null!;
    [Child("Ring")] private readonly Image Ring = null!;
    [Child("Image_NowHeadPin")] private readonly Image Pin = null!;

    public void ShowOwn()
    {
        var own = PlayerAvatarModel.Instance;
        ShowFrame((int)own.GetAcatarBgId());
        Show(Pin, own.HeadPinSprite());
        own.HeadSprite(Picture);
    }

    /// <param name="sn">A row of <see cref="ConfHeadPhoto"/>, or <see cref="AvatarParts.NoPin"/>.</param>
    public void TryOn(int sn)
    {
        var row = ConfHeadPhoto.Get(sn);
        if (row?.type == AvatarParts.Frame) ShowFrame(sn);
        else if (row?.type == AvatarParts.Picture) Picture.SetSprite(IconType.HeroPhoto, row.image);
        else if (row?.type == AvatarParts.Pin || sn == AvatarParts.NoPin) Show(Pin, CommonUtil.HeadPin(sn));
    }

    /// <summary>Without a sprite the layer is hidden.</summary>
    internal static void Show(Image layer, Sprite? sprite)
    {
        layer.Sprite = sprite;
        layer.SceneObject.Active = sprite is not null;
    }

    private void ShowFrame(int sn)
    {
        Show(Frame, CommonUtil.HeadBackground(sn));
        Ring.Sprite = CommonUtil.HeadRing(sn);
    }
}
