namespace Tessaroon.Client;

/// <summary>An alliance's cloth with its sign.</summary>
public sealed class AllianceBanner : Component
{
    [Child(".")] private readonly Image Image_IconBg = null!;
    [Child("Icon")] private readonly Image Image_Icon = null!;

    public void Show(int cloth, int sign)
    {
        CommonUtil.SetAllianceIconBg(Image_IconBg, cloth);
        CommonUtil.SetAllianceIcon(Image_Icon, sign);
    }
}
