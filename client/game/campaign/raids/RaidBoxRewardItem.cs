/*
 * Fills one row of the rank list from its table row, with the rewards drawn from the bonus list of
 * that rank.
 */
namespace Tessaroon.Client;

/// <summary>A medal rank with its box and what lies in it. The player's own rank is marked.</summary>
public sealed class RaidBoxRewardItem : Component
{
    private const float CellScale = 0.85f;

    [Child("Box")] private readonly Image box = null!;
    [Child("Own")] private readonly SceneObject goldBg = null!;
    [Child("Name")] private readonly Text levelText = null!;
    [Child("From/Text")] private readonly Text tipText = null!;
    [Child("Cells")] private readonly AwardItemScript1[] cells = null!;
    [Child("Own/Rays")] private readonly SceneObject animObj = null!;
    [Child("Sparkle")] private readonly SceneObject particleObj = null!;

    public void SetItemData(ConfRaidRank itemData, int index)
    {
        levelText.Value = GameText.Of(itemData.nameColor);
        tipText.Value = NumHelper.ToNumberString(itemData.min);
        // The index counts down from the highest rank while medal levels count up from 1: with ten
        // ranks, level 10 marks index 0 and level 1 marks index 9. Any other pairing of index and
        // row would mark the wrong rank.
        goldBg.Active = animObj.Active = index == ConfRaidRank.array.Count - PlayerModel.Instance.MedalLevel;
        box.Sprite = AssetManager.Instance.LoadSpriteItem(IconType.MainUI, itemData.boxImage);
        particleObj.Active = itemData.boxEffect == 1;
        Loot.Show(cells, DropHelper.GetBonusList_New(itemData.rewardId), CellScale);
    }
}
