namespace Tessaroon.Client;

/// <summary>Attackers of the current titan, as they stand when the window opens. A row shows the player and leads back here.</summary>
public abstract class TitanRankingWindow : AllianceSideWindow
{
    [Child("Scroll View")] private readonly RecyclingList members = null!;
    [Child("Nobody")] private readonly SceneObject nobody = null!;
    [Child("GameButton_Confirm")] private readonly GameButton confirmButton = null!;

    protected static AllianceTitanData Hunt => Model.MyAllianceData.AllianceTitanData;

    protected override bool IsForMembers => true;

    protected abstract List<AllianceTitanEvent> Attackers { get; }

    protected override void OnInit()
    {
        base.OnInit();
        confirmButton.Clicked += GoBack;
    }

    protected override void OnData()
    {
        var attackers = Attackers;
        members.Show<AllianceTitanEvent, TitanRankingRow>(attackers, (row, attacker, index) =>
            row.SetData(index, attacker, () => Window_RaidPlayerInfo.OpenFromAlliance(Id, Back, attacker.MemberId)), fromTop: Data != Back);
        nobody.Active = attackers.Count == 0;
    }
}
