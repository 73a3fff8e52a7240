/*
 * Shows one battle item of the bag with the number still free to take, and passes a click on it to
 * the callback given to InitUI. The info button opens a tip instead, except during a guide.
 */
namespace Tessaroon.Client;

/// <summary>A battle item of the bag, to be taken along.</summary>
public sealed class ItemForEditTeamListItem_New : BattleItemView
{
    [Child(".")] private readonly GameButton Image_Bg = null!;
    [Child("Info")] private readonly GameButton GameButton_Introduce = null!;

    private Action<ItemData>? clickCallback;

    public int ID => itemData?.ID ?? 0;

    [Uncalled]
    public static ItemForEditTeamListItem_New GetItemForBag(SceneObject parent) =>
        CellTemplates.Add<ItemForEditTeamListItem_New>(GameUINames.ItemForEditTeamListItem_New, parent);

    /// <param name="isInTeam">Leaves those that the team carries out of the count.</param>
    public void InitUI(ItemData data, bool isInTeam, Action<ItemData>? click)
    {
        Show(data);
        clickCallback = click;
        // With 10 in the bag and 4 carried, an item of the team shows 6. If more are carried than
        // owned, say 5 of 3, the count stops at 0.
        Text_Nums.Value = NumHelper.ToNumberString(Math.Max(0, data.Num - (isInTeam ? data.CanFittingNum : 0)));
    }

    public void OnClick()
    {
        if (itemData is not null) EventHelper.Do(clickCallback, itemData);
    }

    public void OnClickTip()
    {
        if (!GuideManager.Instance.IsGuide) TipManager.Instance.ShowItemTip(itemData, Transform.WorldPosition, type: PageTipType.EditTeam);
    }

    protected override void OnAwake()
    {
        Image_Bg.Clicked += OnClick;
        GameButton_Introduce.Clicked += OnClickTip;
    }
}
