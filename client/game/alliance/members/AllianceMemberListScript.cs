namespace Tessaroon.Client;

/// <summary>The members of the player's alliance in its page, and of the one looked at anywhere else. A row opens the player.</summary>
public sealed class AllianceMemberListScript(SceneObject root, int windowId) : UIInlineView(root, windowId)
{
    [Child("Scroll View")] private readonly RecyclingList ListView_Member = null!;

    private List<AllianceMemberInfo> m_AllianceMemberInfoList = [];

    private bool IsOwn => WindowId == WindowType.Window_Alliance;

    public override void OnInit()
    {
        m_ViewRoot.Bind(this);
        ListView_Member.Init(0, RowAt);
    }

    public override void OnOpen() => ListView_Member.SetCount(0);

    // The list stays where it is scrolled to when somebody comes online.
    public override void OnUpdateView()
    {
        var model = AllianceModel.Instance;
        m_AllianceMemberInfoList = (IsOwn ? model.MyAllianceData : model.OtherAllianceData).GetAllianceMemberInfos();
        ListView_Member.SetCount(m_AllianceMemberInfoList.Count, resetPosition: false);
    }

    private RecyclingItem? RowAt(RecyclingList list, int index)
    {
        if (m_AllianceMemberInfoList.ElementAtOrDefault(index) is not { } member) return null;

        var row = list.NewItem();
        row.Get<AllianceMemberItemScript>()!.SetData(
            index, member, () => Window_RaidPlayerInfo.OpenFromAlliance(WindowId, Data, member.Id));
        return row;
    }
}
