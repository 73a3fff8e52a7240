namespace Tessaroon.Client;

/// <summary>One bonus of a troop that grows, with what it gains. A tap explains it.</summary>
public sealed class TroopBuffScript : ValueLine
{
    private static readonly Vector2 TipAbove = new(0, 0.7f);

    private BuffKind? kind;

    [Uncalled]
    public static TroopBuffScript GetBuffItem(SceneObject parent) => CellTemplates.Add<TroopBuffScript>("Window_Troop/TroopBuff", parent);

    /// <param name="isAdd">Shows the value with the gain.</param>
    public void InitBuff(string iconName, int value, int gain, bool isShowGray, bool isAdd)
    {
        kind = BuffKind.OfTroops.FirstOrDefault(each => each.Icon == iconName);
        Show(iconName, GameText.Of("UI_Window_EditTeamScript_16", isAdd && gain > 0 ? value + gain : value), gain, isShowGray);
    }

    public void onHandleClickTip() => kind?.Explain(Transform.WorldPosition + TipAbove);

    protected override void OnAwake() => Get<GameButton>()?.Clicked += onHandleClickTip;
}
