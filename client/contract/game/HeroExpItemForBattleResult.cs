/*
 * Adds a result cell under a parent with GetItemForBattleResult and fills it with InitUI, which
 * also turns the icon grey and shows the full-bag text for an experience item that finds no room.
 */
namespace Tessaroon.Client;

/// <summary>An experience item for heroes after a fight. It is grey when their bag has no room for it.</summary>
[View(GameUINames.HeroExpItemForBattleResult)]
public sealed class HeroExpItemForBattleResult : ResultItemCell
{
    [Child("Body/Full")] private readonly Text Text_ExpFull = null!;

    public static HeroExpItemForBattleResult GetItemForBattleResult(SceneObject parent) =>
        CellTemplates.Add<HeroExpItemForBattleResult>(GameUINames.HeroExpItemForBattleResult, parent);

    public void InitUI(ReqBaseData data, bool isshoweffect)
    {
        var isExpItem = data.IconType == IconType.Item;
        // RewardLook.Of(data) is the fallback twice over: for other icon types, and for an
        // experience item whose own look comes back null.
        Show(data, (isExpItem ? RewardLook.Of(RootType.ExpItem, data.ListID) : null) ?? RewardLook.Of(data), isshoweffect);
        var isFull = isExpItem && ExpItemModel.Instance.ExpItemBagIsFull();
        Text_ExpFull.SceneObject.Active = isFull;
        Face.Image_Icon.Colour = isFull ? ResultToken.grayColor : Colour.White;
    }

    protected override void ExplainItem(ReqBaseData item)
    {
        // ListID is looked up as an experience row, and without such a row no details open.
        if (ConfContractExp.Get(item.ListID) is { } row) RewardDetails.ShowWords(row.name, row.dec, Transform.WorldPosition + Above);
    }
}
