namespace Tessaroon.Client;

/// <summary>An alliance of a war: its banner, its points, and its part of the bar. A tap on the banner shows the alliance.</summary>
public sealed class WarContender : Component
{
    private const float BarLength = 754, ShortestPart = 130;

    [Child("IconBg")] private readonly GameButton itemButton = null!;
    [Child("IconBg/Banner")] private readonly AllianceBanner banner = null!;
    [Child("Name")] private readonly Text nameText = null!;
    [Child("Num")] private readonly Text progressText = null!;
    [Child("Score")] private readonly Transform scoreBar = null!;

    private WarParty party;

    /// <summary>Where its part ends, from the middle of the bar.</summary>
    public float End => scoreBar.Width - BarLength / 2;

    public void Show(WarParty shown, int otherPoints)
    {
        party = shown;
        banner.Show(shown.Cloth, shown.Sign);
        nameText.Value = shown.Name;
        progressText.Value = $"{shown.Points}";
        var share = shown.Points == otherPoints ? 0.5f : shown.Points / (float)(shown.Points + otherPoints);
        scoreBar.Width = Math.Clamp(BarLength * share, ShortestPart, BarLength - ShortestPart);
    }

    protected override void OnAwake() => itemButton.Clicked += OnClick;

    private void OnClick()
    {
        if (party.AllianceId == 0 || AllianceModel.Instance.WarCloseTip()) return;
        var asked = new Window_AllianceInfoScript.Param(party.AllianceId, AllianceInfoType.War, party.Energy);
        WindowMemoryManager.ShowWindow(0, null, WindowType.Window_AllianceInfo, asked);
    }
}
