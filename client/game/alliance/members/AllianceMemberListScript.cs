namespace Tessaroon.Client;

/// <summary>The members of the player's alliance in its page, and of the one looked at anywhere else. A row opens the player.</summary>
public sealed class AllianceMemberListScript(SceneObject root, int windowId) : UIInlineView(root, windowId)
{
    [Child("Scroll View")] private readonly RecyclingList ListView_Member = null!;

    private readonly MemberListType m_MemberListType =
        windowId == WindowType.Window_Alliance ? MemberListType.Self : MemberListType.Other;

    public enum MemberListType
    {
        Self = 0,
        Other = 1,
    }

    public override void OnInit() => m_ViewRoot.Bind(this);

    public override void OnOpen() => ListView_Member.SetCount(0);

    // The list stays where it is scrolled to when somebody comes online.
    public override void OnUpdateView()
    {
        var model = AllianceModel.Instance;
        var members = (m_MemberListType == MemberListType.Self ? model.MyAllianceData : model.OtherAllianceData).GetAllianceMemberInfos();
        ListView_Member.Show<AllianceMemberInfo, AllianceMemberItemScript>(members, (row, member, index) =>
            row.SetData(index, member, () => Window_RaidPlayerInfo.OpenFromAlliance(WindowId, Data, member.Id)), fromTop: false);
    }
}
