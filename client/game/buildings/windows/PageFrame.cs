namespace Tessaroon.Client;

/// <summary>Sizes the frame of a building window.</summary>
internal static class PageFrame
{
    private const float ScreenMargins = 34;

    /// <summary>As high as the list in it needs, or as the screen allows.</summary>
    public static void FitAround(this Transform frame, Transform list, float contentHeight) =>
        frame.Height = Math.Min(frame.Height - list.Height + contentHeight, frame.Parent!.Height - ScreenMargins);
}
