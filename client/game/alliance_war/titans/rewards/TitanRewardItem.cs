namespace Tessaroon.Client;

/// <summary>The kinds of reward that one grade brings. A tap on a cell explains it.</summary>
public sealed class TitanRewardItem : Component
{
    private const float CellScale = 0.8f;

    [Child("goldBg")] private readonly SceneObject goldBg = null!;
    [Child("levelText")] private readonly Text levelText = null!;
    [Child("itemScrollView")] private readonly AwardItemScript1[] cells = null!;

    public void SetItemData(List<DBonus> rewards, int star)
    {
        goldBg.Active = star == AllianceModel.Instance.MyAllianceData.AllianceTitanData.CurAllianceTitanInfo?.Star;
        levelText.Value = GameText.Of("reward_Titan_title_002", star);
        cells.Fill(rewards, (cell, reward) => cell.SetItemData(reward.type, reward.amountType, num: 0, CellScale));
    }
}
