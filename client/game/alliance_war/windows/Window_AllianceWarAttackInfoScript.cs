namespace Tessaroon.Client;

/// <summary>All attacks of the war, and who has earned most. Both stay as they are while the window is open.</summary>
[Window(WindowType.Window_AllianceWarAttackInfo, "Window_Alliance/Window_AllianceWarAttackInfo", Level = 2)]
public sealed class Window_AllianceWarAttackInfoScript : WarWindow
{
    [Child("Rect_Content/Rect_AttackHistory/Scroll View")] private readonly RecyclingList history = null!;
    [Child("Rect_Content/Rect_AttackHistory/Nobody")] private readonly SceneObject nobody = null!;
    [Child("Rect_Content/Rect_TopAttackers/Scroll View")] private readonly RecyclingList attackers = null!;

    protected override void OnData()
    {
        nobody.Active = War.AllianceWarAllLogs.Count == 0;
        history.Show<AllianceWarLog, RecyclingItem>(
            [.. War.AllianceWarAllLogs], (row, log, _) => row.SceneObject.GetBelow<AllianceWarLogItemScript>()!.SetData(log, null));
        attackers.Show<WarMemberInfo, AllianceWarMemberTopAttackItemScript>(War.GetWarAllMemberInfos(), (row, member, index) =>
            row.SetData(index, War, member, () => Window_RaidPlayerInfo.OpenFromAlliance(Id, Back, member.Id)), fromTop: Data != Back);
    }
}
