/*
 * Shows one battle item place of a team, with a plus while it is empty, and runs the action from
 * InitUI when clicked.
 */
namespace Tessaroon.Client;

/// <summary>One of a team's places for battle items.</summary>
public sealed class ItemForEditTeam_New : BattleItemView
{
    /// <summary>
    /// Switched by the owner; nothing in this class changes it.
    /// </summary>
    [Child("Light")] public readonly SceneObject Rect_Light = null!;

    [Child(".")] private readonly GameButton Image_Bg = null!;
    [Child("Add")] private readonly SceneObject Image_Add = null!;
    [Child("Info")] private readonly SceneObject Rect_Info = null!;

    private Action? action;
    private int _index = -1;

    public static ItemForEditTeam_New GetItemForEdit(SceneObject parent) =>
        CellTemplates.Add<ItemForEditTeam_New>(GameUINames.ItemForEditTeam_New, parent);

    [Uncalled]
    public int GetIndex() => _index;

    public void InitUI(int index, ItemData? data, Action? ac)
    {
        Show(data);
        _index = index;
        action = ac;
        Image_Add.Active = data is null;
        Rect_Info.Active = data is not null;
        // A CanFittingNum of 3 reads "x3". Without an item the null adds nothing after the "x",
        // and Rect_Info is off.
        Text_Nums.Value = $"x{data?.CanFittingNum}";
    }

    public void onHandleClick()
    {
        // The action goes first, so the guide moves on only after the click has had its effect.
        EventHelper.Do(action);
        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
    }

    protected override void OnAwake() => Image_Bg.Clicked += onHandleClick;
}
