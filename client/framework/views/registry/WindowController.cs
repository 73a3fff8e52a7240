namespace Tessaroon.Client;

/// <summary>Registers all windows when it is created at start-up.</summary>
public sealed class WindowController : AppController
{
    [Uncalled]
    public void RegistWindow<T>(
        int windowId, string resourceId, int windowLevel, bool hasModal, bool modalAntoHide, AlignType align, bool manualCloseOnly)
        where T : UIWindow =>
        WindowManager.RegistWindow<T>(windowId, resourceId, resourceId, hasModal, modalAntoHide, align, manualCloseOnly, windowLevel);

    /// <summary>The game has no window groups of its own.</summary>
    [Uncalled]
    public void RegistWindowGroup(int windowId, int[] windowList, string resourceId, bool hasModal, AlignType align, bool manualCloseOnly)
    {
    }

    protected override void InitController() => WindowRegistry.Enter(WindowRegistry.Windows, WindowManager.Navigator);
}
