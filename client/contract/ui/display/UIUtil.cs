using System.Runtime.CompilerServices;

namespace Tessaroon.Client;

/// <summary>Turns points of the world and of the screen into points of a rectangle. All is flat, so no camera is needed.</summary>
public static class UIUtil
{
    public static Vector2 WorldToLocalInRect(Transform rect, Vector2 worldPoint) => HasArea(rect) ? rect.WorldToLocal(worldPoint) : default;

    public static Vector2 ScreenToLocalInRect(Transform rect, Vector2 screenPoint) =>
        HasArea(rect) ? rect.ScreenToLocal(screenPoint) : default;

    public static Vector2 ScreenToWorldInRect(Transform rect, Vector2 screenPoint) =>
        HasArea(rect) ? Display.ScreenToWorld(screenPoint) : default;

    private static bool HasArea(Transform rect, [CallerMemberName] string conversion = "")
    {
        var hasArea = rect.Matrix.GetDeterminant() != 0;
        if (!hasArea) EngineLog.Error($"{conversion} failed!");
        return hasArea;
    }
}
