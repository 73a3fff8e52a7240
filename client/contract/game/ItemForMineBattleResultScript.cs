namespace Tessaroon.Client;

/// <summary>An item or a resource after a fight on the ore field: always with its amount, never with stars.</summary>
[View(GameUINames.ItemForMineBattleResult)]
public sealed class ItemForMineBattleResultScript : ResultItemCell
{
    public static ItemForMineBattleResultScript GetItemForBattleResult(SceneObject parent) =>
        CellTemplates.Add<ItemForMineBattleResultScript>(GameUINames.ItemForMineBattleResult, parent);

    public void InitUI(ReqBaseData data, bool isshoweffect)
    {
        Show(data, RewardLook.Of(data), isshoweffect);
        RewardFace.ShowStars(Rect_Stars, 0);
    }
}
