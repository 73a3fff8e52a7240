namespace Tessaroon.Client;

/// <summary>The shop.</summary>
public sealed class Window_ShopScript : UIWindow
{
    public record struct Param(OpenShopType OpenShopType, Action? CloseCallBack = null, Action? CloseCallBack2 = null);
}
