/*
 * Shows the item carried in one place, or a notice that there is none, and reports the take-off
 * button by position. InitUI has to run first, as it stores the position and the callback that
 * downItem uses.
 */
namespace Tessaroon.Client;

/// <summary>The item that is carried in one place, with what it does and a button to leave it at home.</summary>
public sealed class ItemForEditTeamTop_New : BattleItemView
{
    [Child("TakeOff")] private readonly GameButton GameButton_Down = null!;
    [Child("Info/Text")] private readonly Text Text_Info = null!;
    [Child("None")] private readonly SceneObject Text_NoData = null!;
    [Child("Info")] private readonly SceneObject Rect_Info = null!;

    private Action<int>? onClickDown;
    private int position;

    public static ItemForEditTeamTop_New GetItemForEdit(SceneObject parent) =>
        CellTemplates.Add<ItemForEditTeamTop_New>(GameUINames.ItemForEditTeamTop_New, parent);

    public void InitUI(ItemData? data, int position, Action<int>? onClickDown)
    {
        // Given null, Show clears itemData but leaves the old face, name and stars, so the lines
        // below switch between the notice and the info area.
        Show(data);
        this.position = position;
        this.onClickDown = onClickDown;
        Text_NoData.Active = data is null;
        Rect_Info.Active = GameButton_Down.SceneObject.Active = data is not null;
        if (data?.ConfItem is not { } row) return;
        // Reads as the number carried, then the most that the item's row allows.
        Text_Nums.SetI18N("UI_Window_EditTeamScript_17", data.CanFittingNum, row.carryNum);
        Text_Info.Value = GameText.Of(row.tips);
    }

    public void downItem() => EventHelper.Do(onClickDown, position);

    protected override void OnAwake() => GameButton_Down.Clicked += downItem;
}
