namespace Tessaroon.Client;

/// <summary>A bar that says "3/5".</summary>
public sealed class MissionProgress : Component
{
    public void Show(long done, long target) =>
        Show((float)done / Math.Max(target, 1), $"{NumHelper.ToNumberString(done)}/{NumHelper.ToNumberString(target)}");

    public void Show(float share, string words)
    {
        Get<Slider>()!.Value = share;
        SceneObject.Find<Text>("Text")!.Value = words;
    }
}
