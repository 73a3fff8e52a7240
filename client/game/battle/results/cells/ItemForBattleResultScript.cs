namespace Tessaroon.Client;

/// <summary>The usual cell of an item or a resource after a fight.</summary>
public sealed class ItemForBattleResultScript : ResultItemCell
{
    public static ItemForBattleResultScript GetItemForBattleResult(SceneObject parent) =>
        CellTemplates.Add<ItemForBattleResultScript>(GameUINames.ItemForBattleResult, parent);

    public void InitUI(ReqBaseData data, bool isshoweffect, bool showNum)
    {
        Show(data, RewardLook.Of(data), isshoweffect);
        Text_Nums.SceneObject.Active = showNum;
    }
}
