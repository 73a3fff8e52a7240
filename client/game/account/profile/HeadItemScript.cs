namespace Tessaroon.Client;

/// <summary>The cell of a frame or of a head picture.</summary>
public sealed class HeadItemScript : AvatarCell
{
    public const string Template = "Window_SetNameAndHead/HeadItem";

    [Child("Image_Head")] private readonly Image Image_Head = null!;
    [Child("Ring")] private readonly Image Ring = null!;

    public int Type { get; private set; }

    public static HeadItemScript GetHeadItemScript(SceneObject parent) => CellTemplates.Add<HeadItemScript>(Template, parent);

    public void InitUI(ConfHeadPhoto confHeadPhoto, Action? action, Action? ac)
    {
        Type = confHeadPhoto.type;
        Sn = confHeadPhoto.sn;
        Ac = action;
        ac2 = ac;
        var isFrame = Type == AvatarParts.Frame;
        PortraitView.Show(Image_Bg, isFrame ? CommonUtil.HeadBackground(Sn) : null);
        PortraitView.Show(Image_Head, Type == AvatarParts.Picture ? GameIcon.Of(IconType.HeroPhoto, confHeadPhoto.image) : null);
        Ring.Sprite = CommonUtil.HeadRing(Sn);
        Mark(isFrame && Sn == Window_SetNameScript.SelctBgSn);
    }

    protected override void Choose()
    {
        if (Type == AvatarParts.Frame) Window_SetNameScript.SelctBgSn = Sn;
    }
}
