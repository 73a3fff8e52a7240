namespace Tessaroon.Client;

/// <summary>An alliance of a war: its banner, its points, and its part of the bar.</summary>
public sealed class WarContender : Component
{
    private const float BarLength = 754, ShortestPart = 70;

    [Child("IconBg")] private readonly GameButton GameButton_Item = null!;
    [Child("IconBg/Banner")] private readonly AllianceBanner banner = null!;
    [Child("Name")] private readonly Text Text_Name = null!;
    [Child("Num")] private readonly Text Text_Progress = null!;
    [Child("Score")] private readonly Transform ImageSlider_Progress = null!;

    private WarButtleInfo? side;

    /// <summary>Where its part ends, from the middle of the bar.</summary>
    public float End => ImageSlider_Progress.Width - BarLength / 2;

    public void Show(WarButtleInfo shown, int otherPoints)
    {
        side = shown;
        banner.Show(shown.IconBgId, shown.IconId);
        Text_Name.Value = shown.AllianceName;
        Text_Progress.Value = $"{shown.Point}";
        var share = shown.Point == otherPoints ? 0.5f : shown.Point / (float)(shown.Point + otherPoints);
        ImageSlider_Progress.Width = Math.Clamp(BarLength * share, ShortestPart, BarLength - ShortestPart);
    }

    protected override void OnAwake()
    {
        SceneObject.Bind(this);
        GameButton_Item.Clicked += OnClick;
    }

    private void OnClick()
    {
        if (side is null || AllianceModel.Instance.WarCloseTip()) return;
        var asked = new Window_AllianceInfoScript.Param(side.AllianceId, AllianceInfoType.War, side.Energy);
        WindowManager.ShowWindow(WindowType.Window_AllianceInfo, asked);
    }
}
