/*
 * Passes each call with unchanged arguments to the UIHelper method of the same name and holds no
 * logic of its own. A change of behaviour belongs in UIHelper, where it reaches the callers of
 * both classes.
 */
namespace Tessaroon.Client;

/// <summary>The name by which patches know three helpers of <see cref="UIHelper"/>.</summary>
public static class WidgetHelper
{
    public static SceneObject AddChild(SceneObject? parent, SceneObject? template, bool isZero) =>
        UIHelper.AddChild(parent, template, isZero);

    public static void SetGameActive(SceneObject? target, bool active) => UIHelper.SetGameActive(target, active);

    public static void RefreshItemList<TData, TItem>(
        IReadOnlyList<TData>? dataList, List<TItem> itemList, TItem template, Transform parent, Action<TItem, TData>? initFunc)
        where TItem : Component => UIHelper.RefreshItemList(dataList, itemList, template, parent, initFunc);
}
