namespace Tessaroon.Client;

/// <summary>A bar that says "3/5".</summary>
public sealed class MissionProgress : Component
{
    [Child(".")] private readonly Slider bar = null!;
    [Child("Text")] private readonly Text text = null!;

    public void Show(long done, long target) =>
        Show((float)done / Math.Max(target, 1), $"{NumHelper.ToNumberString(done)}/{NumHelper.ToNumberString(target)}");

    public void Show(float share, string words)
    {
        bar.Value = share;
        text.Value = words;
    }
}
