namespace Tessaroon.Client;

/// <summary>An alliance's row in the ranking; its template is "Window_Alliance/AllianceRankItem".</summary>
public sealed class AllianceRankItem : RankingRow
{
    [Child(".")] private readonly GameButton row = null!;
    [Child("IconBg")] private readonly AllianceBanner banner = null!;
    [Child("Text_Name")] private readonly Text mAllianceNameText = null!;
    [Child("Text_Leader")] private readonly Text mAllianceLeaderText = null!;
    [Child("Text_Score")] private readonly Text mAllianceScoreText = null!;
    [Child("GameButton_View")] private readonly GameButton mViewBtn = null!;

    private long allianceId;

    public void SetItemData(DLeagueRankingInfo itemData, int index)
    {
        allianceId = itemData.id;
        ShowPlace(itemData.ranking);
        var isOwn = AllianceModel.Instance.HasLeague && allianceId == AllianceModel.Instance.MyAllianceInfo.Id;
        ShowOwner(isOwn, mAllianceNameText, mAllianceLeaderText, mAllianceScoreText);
        banner.Show(itemData.bannerBackgroud, itemData.banner);
        mAllianceNameText.Value = ChatWords.Name(itemData.name);
        mAllianceLeaderText.Value = GameText.Of("alliance_leader_name_001", ChatWords.Name(itemData.leader));
        mAllianceScoreText.Value = GameText.Of("alliance_score_number_001", NumHelper.ToNumberString(itemData.score));
    }

    protected override void OnAwake()
    {
        row.Clicked += ShowAlliance;
        mViewBtn.Clicked += ShowAlliance;
    }

    private void ShowAlliance() => Window_AllianceInfoScript.Open(WindowType.Window_Rank, null, allianceId);
}
