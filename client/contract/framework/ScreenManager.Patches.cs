/*
 * Offers the window operations under the name of screens and holds no state here. Disposing and
 * hiding go through Standing and do nothing while that is null; the others go through Navigator.
 */
namespace Tessaroon.Client;

public static partial class ScreenManager
{
    public static int PreviousScreen => Navigator.PreviousWindow;

    /// <summary>
    /// Only the type is registered; no window is made here.
    /// </summary>
    public static void RegistScreen<T>(
        int screenId, string resourceId, string resourcePath, AlignType align = AlignType.Center,
        bool isHot = false, string hotClassName = "") where T : IWindow =>
        Navigator.RegistWindow(screenId, typeof(T), resourceId, resourcePath, align: align, isHot: isHot, hotClassName: hotClassName);

    public static void UnRegistScreen(int id) => Navigator.UnRegistWindow(id);

    public static void DisposeWindow(int id) => Standing?.DisposeWindow(id);

    public static void ToggleScreen(int id) => Navigator.ToggleWindow(id);

    public static void HideAllScreen(bool dispose, bool containInActive) => Standing?.HideAllWindow(dispose, containInActive);
}
