namespace Tessaroon.Client;

/// <summary>Fades a whole part of a map, whatever the time scale is.</summary>
internal static class GroupFading
{
    /// <summary>Takes the place of a fade that is still running. Without seconds it is done within the call.</summary>
    public static void Fade(this CanvasGroup group, float alpha, float seconds)
    {
        Tweens.Kill(group);
        if (seconds > 0) group.FadeTo(alpha, seconds).Unscaled();
        else group.Alpha = alpha;
    }
}
