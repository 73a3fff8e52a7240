namespace Tessaroon.Client;

/// <summary>An alliance's row in the ranking; its template is "Window_Alliance/AllianceRankItem".</summary>
public sealed class AllianceRankItem : AllianceRow
{
    [Child(".")] private readonly GameButton row = null!;
    [Child("Own")] private readonly SceneObject ownMark = null!;
    [Child("Places")] private readonly SceneObject[] places = null!;
    [Child("Text_Rank")] private readonly Text mRankText = null!;
    [Child("IconBg")] private readonly AllianceBanner banner = null!;
    [Child("Text_Name")] private readonly Text mAllianceNameText = null!;
    [Child("Text_Leader")] private readonly Text mAllianceLeaderText = null!;
    [Child("Text_Score")] private readonly Text mAllianceScoreText = null!;
    [Child("GameButton_View")] private readonly GameButton mViewBtn = null!;

    private long allianceId;

    public void SetItemData(DLeagueRankingInfo itemData, int index)
    {
        BindOnce();
        allianceId = itemData.id;
        ownMark.Active = AllianceModel.Instance.HasLeague && itemData.id == AllianceModel.Instance.MyAllianceInfo.Id;
        foreach (var (place, badge) in places.Index()) badge.Active = itemData.ranking == place + 1;
        mRankText.Value = $"{itemData.ranking}";
        banner.Show(itemData.bannerBackgroud, itemData.banner);
        mAllianceNameText.Value = ChatWords.Name(itemData.name);
        mAllianceLeaderText.Value = CommonUtil.TextOf("alliance_leader_name_001", ChatWords.Name(itemData.leader));
        mAllianceScoreText.Value = CommonUtil.TextOf("alliance_score_number_001", NumHelper.ToNumberString(itemData.score));
    }

    protected override void OnBound()
    {
        row.Clicked += ShowAlliance;
        mViewBtn.Clicked += ShowAlliance;
    }

    private void ShowAlliance() => Window_AllianceInfoScript.Open(WindowType.Window_Rank, null, allianceId);
}
