/*
 * Shows the troop of one team place, and lets OpenTroopItemType decide whether a click chooses it,
 * opens its details or does nothing. InitUI stores the type and the action that onHandleClick and
 * showInfo later read, so it has to run before the cell is clicked. The drawing of the troop
 * itself is left to Show.
 */
namespace Tessaroon.Client;

/// <summary>The troop of one place of a team. Its emblem bears the stars and the colour.</summary>
public sealed class EditTeamTroopsItem : TroopCell
{
    [Child("Shade")] private readonly SceneObject Image_NoTouch = null!;
    [Child("Light")] private readonly SceneObject Rect_Light = null!;
    [Child("Info")] private readonly GameButton GameButton_Info = null!;

    private Action<TroopData>? action;
    private OpenTroopItemType openTroopItemType;

    [Uncalled]
    public int troopID => troopData?.ID ?? 0;

    public static EditTeamTroopsItem GetEditTeamTroopsItem(SceneObject parent, string path = GameUINames.EditTeamTroopsItem) =>
        CellTemplates.Add<EditTeamTroopsItem>(path, parent);

    public void InitUI(TroopData troopData, OpenTroopItemType type, int position, Action<TroopData>? action)
    {
        Show(troopData);
        openTroopItemType = type;
        this.action = action;
        Text_Level.Value = NumHelper.ToNumberString(troopData.Level);
        Image_NoTouch.Active = type == OpenTroopItemType.FromEditOther;
        // Lit only while troops are being edited and this is the place being worked on.
        // SetItemBright can change it later without a new fill.
        SetItemBright(type == OpenTroopItemType.FromEditTeam && position == EditTeamNewModel.Instance.OperatePosition);
    }

    public void SetItemBright(bool show) => Rect_Light.Active = show;

    public override void onHandleClick()
    {
        // With FromEditOther neither branch applies, so the shaded cell ignores the click; its
        // info button still works, as that calls showInfo directly.
        if (openTroopItemType == OpenTroopItemType.None) showInfo();
        else if (openTroopItemType == OpenTroopItemType.FromEditTeam && troopData is not null) EventHelper.Do(action, troopData);
    }

    public void showInfo()
    {
        // Details stay shut during a guide, whichever button asked for them.
        if (GuideManager.Instance.IsGuide) return;
        OpenInfo(openTroopItemType == OpenTroopItemType.None ? OpenTroopInfoType.None : OpenTroopInfoType.FromBag);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        GameButton_Info.Clicked += showInfo;
    }
}
