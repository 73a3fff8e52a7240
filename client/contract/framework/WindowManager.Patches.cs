/*
 * Offers the window calls as static methods and hands them to Navigator, which holds the logic;
 * HideAllWindow alone goes to Standing.
 */
namespace Tessaroon.Client;

public static partial class WindowManager
{
    public static int PreviousWindow => Navigator.PreviousWindow;

    /// <summary>
    /// The type parameter only supplies typeof(T) for the registration, and its constraint makes
    /// the compiler refuse a class that is not an IWindow.
    /// </summary>
    public static void RegistWindow<T>(
        int windowId, string resourceId, string resourcePath, bool hasModal = false, bool modalAutoHide = false,
        AlignType align = AlignType.Center, bool manualCloseOnly = false, int windowLevel = 1, bool isHot = false, string hotClassName = "")
        where T : IWindow => Navigator.RegistWindow(
            windowId, typeof(T), resourceId, resourcePath,
            hasModal, modalAutoHide, align, manualCloseOnly, windowLevel, isHot, hotClassName);

    /// <summary>
    /// Registers an id together with a list of window ids in place of a window type.
    /// </summary>
    public static void RegistWindow(
        int windowId, int[] windowList, string resourceId, string resourcePath, bool hasModal, bool modalAutoHide,
        AlignType align, bool manualCloseOnly, int windowLevel) => Navigator.RegistWindow(
            windowId, windowList, resourceId, resourcePath, hasModal, modalAutoHide, align, manualCloseOnly, windowLevel);

    public static void UnRegistWindow(int id) => Navigator.UnRegistWindow(id);

    public static void ToggleWindow(int id) => Navigator.ToggleWindow(id);

    public static void SetWindowOpenList(IEnumerable<int> ids, bool clear) => Navigator.SetWindowOpenList(ids, clear);

    public static void SetWindowOpen(int id, bool open) => Navigator.SetWindowOpen(id, open);

    /// <summary>
    /// Does nothing while Standing is null, so it can be called before there is anything to hide.
    /// </summary>
    public static void HideAllWindow(bool destroy, bool containInActive) => Standing?.HideAllWindow(destroy, containInActive);
}
