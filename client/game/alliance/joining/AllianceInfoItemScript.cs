namespace Tessaroon.Client;

/// <summary>An alliance's row among the results of a search.</summary>
public sealed class AllianceInfoItemScript : Component
{
    private static readonly Colour Welcome = Colour.FromBytes(47, 138, 43), Barred = Colour.FromBytes(201, 58, 40);

    [Child("IconBg")] private readonly AllianceBanner banner = null!;
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Text_Leader")] private readonly Text Text_Leader = null!;
    [Child("Text_Members")] private readonly Text Text_Members = null!;
    [Child("Text_Score")] private readonly Text Text_Score = null!;
    [Child("Text_Type")] private readonly Text Text_Type = null!;
    [Child("GameButton_View")] private readonly GameButton GameButton_View = null!;

    private Action? m_ViewCallBack;

    public void SetData(int index, AllianceInfo info, Action? callBack)
    {
        m_ViewCallBack = callBack;
        banner.Show(info.IconBgId, info.IconId);
        Text_Name.Value = ChatWords.Name(info.Name);
        Text_Leader.Value = GameText.Of("alliance_leader_name_001", ChatWords.Name(info.LeaderName));
        Text_Members.Value = $"{info.CurMemberNum}/{info.MaxMemberNum}";
        Text_Members.Colour = info.IsFull ? Barred : Text_Score.Colour;
        Text_Score.Value = NumHelper.ToNumberString(info.Score);
        var missing = info.Type == AllianceType.Open ? info.RequiredTrophies - PlayerModel.Instance.MedalNum : 0;
        Text_Type.Value = missing > 0
            ? GameText.Of("alliance_medals_missing", NumHelper.ToNumberString(missing))
            : AllianceModel.Instance.GetAllianceTypeString(info.Type);
        Text_Type.Colour = info is { Type: AllianceType.Open, IsFull: false } && missing <= 0 ? Welcome : Text_Leader.Colour;
    }

    protected override void OnAwake() => GameButton_View.Clicked += () => m_ViewCallBack?.Invoke();
}
