namespace Tessaroon.Client;

/// <summary>The cell of a pin, or the empty one that takes the pin off.</summary>
public sealed class HeadPinItemScript : AvatarCell
{
    public const string Template = "Window_SetNameAndHead/HeadPinItem";

    [Child("Image_Icon")] private readonly Image Image_Icon = null!;

    [Uncalled]
    public static HeadPinItemScript GetHeadPinItemScript(SceneObject parent) => CellTemplates.Add<HeadPinItemScript>(Template, parent);

    public void InitUI(ConfHeadPhoto? confHeadPhoto, Action? action, Action? ac)
    {
        Sn = confHeadPhoto?.sn ?? AvatarParts.NoPin;
        Ac = action;
        ac2 = ac;
        Image_Bg.SceneObject.Active = confHeadPhoto is null;
        PortraitView.Show(Image_Icon, CommonUtil.HeadPin(Sn));
        Mark(Sn == Window_SetNameScript.SelctPinSn);
    }

    protected override void Choose() => Window_SetNameScript.SelctPinSn = Sn;
}
