namespace Tessaroon.Client;

public partial class WindowNavigator
{
    private static Image? modalBlocker;
    private static WindowNavigator? modalOwner;

    private int modalId = None;

    public static bool IsDimming => modalBlocker.IsAlive && modalBlocker.SceneObject.Active;

    /// <summary>Lifts the dimmed backdrop to a sorting order of its own, above other canvases.</summary>
    public static void AddCanvas(int sortingOrder)
    {
        if (!modalBlocker.IsAlive) return;
        var canvas = EngineUtil.TouchComponent<Canvas>(modalBlocker.SceneObject);
        EngineUtil.TouchComponent<HitTester>(modalBlocker.SceneObject);
        EngineUtil.SetFrameOut(1, () =>
        {
            canvas.OverrideOrder = true;
            canvas.Order = sortingOrder;
        });
    }

    /// <summary>Lets the dimmed backdrop come slowly, for a window that opens while the screen under it still moves.</summary>
    public static void FadeBackdropIn(float seconds)
    {
        modalBlocker?.CrossFadeAlpha(0);
        modalBlocker?.CrossFadeAlpha(1, seconds);
    }

    /// <summary>At once, because the window that covers the closing one may ask for a canvas in the same frame.</summary>
    public static void RemoveCanvas()
    {
        modalBlocker?.Get<HitTester>()?.DestroyNow();
        modalBlocker?.Get<Canvas>()?.DestroyNow();
    }

    /// <summary>Puts the one dimmed backdrop directly beneath the topmost modal window, or takes it away.</summary>
    public void CheckWindowModal()
    {
        for (var i = ActiveWindows.Count - 1; i >= 0; i--)
        {
            var record = GetWindowData(ActiveWindows[i]);
            if (record is not { HasModal: true, LevelGroup: 1, IsOpen: true, Content: IWindow { IsLoaded: true } window }) continue;
            modalId = record.Id;
            modalOwner = this;
            DimBeneath(window.ViewRoot!.Transform);
            return;
        }

        if (modalOwner != this) return;
        modalOwner = null;
        modalBlocker?.SceneObject.Active = false;
    }

    public void OnModalClick()
    {
        if (GetWindowData(modalId) is not { ModalAutoHide: true } record) return;
        if (record.Content is not UIWindow window || !window.OnTapBeside()) HideWindow(modalId);

        // The same backdrop lies beneath the next window now.
        Pointer.EndRun();
    }

    private void DimBeneath(Transform window)
    {
        if (!modalBlocker.IsAlive)
            modalBlocker = SceneObjectUtil.AddModalBlocker(windowContainer, () => modalOwner?.OnModalClick(), modalAlpha);
        var blocker = modalBlocker.Transform;
        blocker.SceneObject.Active = true;
        blocker.SetParent(windowContainer);
        blocker.MoveLast();
        foreach (var sibling in windowContainer.Children)
        {
            if (!window.IsWithin(sibling)) continue;
            blocker.SiblingIndex = sibling.SiblingIndex;
            return;
        }
    }
}
