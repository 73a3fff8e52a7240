namespace Tessaroon.Client;

/// <summary>All attacks of the war, and who has earned most. Both stay as they are while the window is open.</summary>
[Window(WindowType.Window_AllianceWarAttackInfo)]
public sealed class Window_AllianceWarAttackInfoScript : WarWindow
{
    [Child("Rect_Content/Rect_AttackHistory/Scroll View")] private readonly RecyclingList history = null!;
    [Child("Rect_Content/Rect_AttackHistory/Nobody")] private readonly SceneObject nobody = null!;
    [Child("Rect_Content/Rect_TopAttackers/Scroll View")] private readonly RecyclingList attackers = null!;

    private List<AllianceWarLog> m_AllianceWarAllLogs = [];
    private List<WarMemberInfo> m_WarMemberInfos = [];

    protected override void OnInit()
    {
        base.OnInit();
        history.Init(0, OnGetLogItemByIndex);
        attackers.Init(0, OnGetMemberItemByIndex);
    }

    protected override void OnData()
    {
        m_AllianceWarAllLogs = [.. War.AllianceWarAllLogs];
        m_WarMemberInfos = War.GetWarAllMemberInfos();
        nobody.Active = m_AllianceWarAllLogs.Count == 0;
        history.SetCount(m_AllianceWarAllLogs.Count);
        attackers.SetCount(m_WarMemberInfos.Count);
    }

    private RecyclingItem? OnGetLogItemByIndex(RecyclingList list, int index)
    {
        if (m_AllianceWarAllLogs.ElementAtOrDefault(index) is not { } log) return null;

        var row = list.NewItem();
        row.SceneObject.GetBelow<AllianceWarLogItemScript>()!.SetData(log, null);
        return row;
    }

    private RecyclingItem? OnGetMemberItemByIndex(RecyclingList list, int index)
    {
        if (m_WarMemberInfos.ElementAtOrDefault(index) is not { } member) return null;

        var row = list.NewItem();
        row.Get<AllianceWarMemberTopAttackItemScript>()!.SetData(
            index, War, member, () => Window_RaidPlayerInfo.OpenFromAlliance(Id, Data, member.Id));
        return row;
    }
}
