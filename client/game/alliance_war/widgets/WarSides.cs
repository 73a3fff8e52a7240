namespace Tessaroon.Client;

/// <summary>The two alliances of a war and the bar of their points. A tap on it says what the points are for.</summary>
public sealed class WarSides : Component
{
    [Child("Item1")] private readonly WarContender own = null!;
    [Child("Item2")] private readonly WarContender enemy = null!;
    [Child("Bar")] private readonly GameButton GameButton_Progress = null!;
    [Child("Partition")] private readonly Transform Rect_Progress = null!;

    public void Show(AllianceWarInfo war) => Show(war.MyWarButtleInfo.Party, war.EnemyWarButtleInfo.Party);

    public void Show(WarParty left, WarParty right)
    {
        own.Show(left, right.Points);
        enemy.Show(right, left.Points);
        Rect_Progress.LocalPosition = Rect_Progress.LocalPosition with { X = own.End };
    }

    protected override void OnAwake() =>
        GameButton_Progress.Clicked += () => SignTip.Show(GameButton_Progress.Transform, "alliance_war_tug_title", "alliance_war_tug_desc");
}
