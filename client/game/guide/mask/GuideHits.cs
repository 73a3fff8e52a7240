namespace Tessaroon.Client;

/// <summary>What a guide may hand the pointer on to.</summary>
internal static class GuideHits
{
    /// <summary>All under the pointer, topmost first, down to the backdrop of a modal window.</summary>
    public static IEnumerable<SceneObject> Under(PointerEvent pointer) =>
        PointerHits.At(pointer.Position).TakeWhile(hit => hit.Name is not ("ModalBlocker" or "GameButton_BlackBg"));

    /// <summary>The button on the object, or the one on its parent that it is the picture of.</summary>
    public static GameButton? ButtonOf(SceneObject hit)
    {
        if (hit.Get<GameButton>() is { } own) return own;
        var above = hit.Transform.Parent?.SceneObject.Get<GameButton>();
        return above?.TargetGraphic?.SceneObject == hit ? above : null;
    }
}
