namespace Tessaroon.Client;

// The tips that explain something where it was touched. Their points are in world units unless they say otherwise.
public sealed partial class TipManager
{
    private const float Middle = TipBubble.NoLeaning;

    /// <summary>The open tips by id, each with the frame in which it was last shown.</summary>
    private readonly Dictionary<int, int> openTips = [];

    /// <param name="itemsn">Names the item when there is no record.</param>
    public void ShowItemTip(
        ItemData? itemData, Vector2 point, int itemsn = 0, bool istask = false, PageTipType type = PageTipType.Common) =>
        Tip<ItemTipsScript>(TipsType.ItemTips)?.InitItemTipUI(itemData, point, itemsn, istask, type);

    /// <summary>Texts may be keys, and the point is in canvas units from the middle of the screen.</summary>
    public void ShowBigCommonTip(string? title, string? info, Vector2 point) =>
        Tip<ItemTipsScript>(TipsType.ItemTips)?.InitCommonTipUI(title, info, point);

    /// <summary>Stands on the point. Texts may be keys.</summary>
    public void ShowBottomAnchorTip(string? title, string? info, Vector2 point)
    {
        var tip = Tip<ItemTipsScript>(TipsType.BottomAnchorTips, pivot: 0);
        tip?.InitCommonTipUI(title, info, tip.Transform.Parent!.WorldToLocal(point));
    }

    /// <param name="Pivot">1 hangs it below the point, 0 stands it on the point.</param>
    public void ShowCommonTip(string? title, string? info, Vector2 point, float Pivot = Middle) =>
        Tip<CommonTipsScript>(TipsType.CommonTips, Pivot)?.InitCommonTipUI(title, info, point, false);

    public void ShowSummonTip(
        string? title, string? info, string? title2, string? info2, string? title3, string? info3, Vector2 point, float Pivot = Middle) =>
        Tip<SummonTipsScript>(TipsType.SummonTips, Pivot)?.InitCommonTipUI(title, info, title2, info2, title3, info3, point);

    public void HideItemTip() => CloseTip(TipsType.ItemTips);

    /// <summary>Floating messages stay.</summary>
    public void CloseTips() => CloseTips(except: null, spareNew: false);

    /// <summary>A press closes the tips, but not one that it has just opened, nor the one whose button it lands on.</summary>
    internal void OnPressed(SceneObject? control) => CloseTips(except: control, spareNew: true);

    private T? Tip<T>(int id, float pivot = Middle) where T : Component
    {
        if (Show(id) is not { } view) return null;
        if (view.Get<TipBubble>() is { } bubble) bubble.Leaning = pivot;
        else if (pivot != Middle) view.Transform.Pivot = new(Middle, pivot);
        openTips[id] = Time.FrameCount;
        ShowTipsPostEvent();
        return view.Get<T>();
    }

    private void ShowTipsPostEvent() => Show(TipViews.Backdrop)?.Transform.MoveFirst();

    private void CloseTips(SceneObject? except, bool spareNew)
    {
        foreach (var (id, frame) in openTips.ToArray())
        {
            var isInUse = Made(id) is { } view && except?.Transform.IsWithin(view.Transform) == true;
            if (!isInUse && !(spareNew && frame == Time.FrameCount)) CloseTip(id);
        }
    }

    private void CloseTip(int id)
    {
        if (!openTips.Remove(id)) return;
        Made(id)?.Get<TalentInfoTipsScript>()?.OnClose();
        Hide(id);
        if (openTips.Count == 0) Hide(TipViews.Backdrop);
    }
}
