/*
 * Fills the tip with one row per blessing of BabylonTowerModel, fits its height to the rows and
 * then pops it up. InitBTBlessTipUI is the entry and runs these steps in that order, because the
 * height depends on the rows. Disabling the tip destroys the rows, so the next call builds them
 * again.
 */
namespace Tessaroon.Client;

/// <summary>Lists the blessings of the tower, and is as high as they need.</summary>
[View(GameUINames.BTBlessTips)]
public sealed class BTBlessTipsScript : PlacedTip
{
    private const float BelowRows = 50, AroundBlock = 200;

    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("BlessItem")] private readonly SceneObject BlessItem = null!;
    [Child("ScrollView_Block/Content")] private readonly SceneObject Rect_BlessContent = null!;

    private readonly List<BabylonTipBlessItemScript> _cacheBlessItems = [];

    /// <param name="title">A finished text.</param>
    public void InitBTBlessTipUI(string title, Vector2 point, bool istask)
    {
        Text_Name.Value = title;
        SetBlessItems();
        ResetHeight();
        // Keeps X within half the tip's width on either side of zero: a width of 400 allows -200
        // to 200.
        PopUp(point, at => at with { X = Math.Clamp(at.X, -Transform.Width / 2, Transform.Width / 2) });
    }

    public void ResetHeight()
    {
        var rows = Rect_BlessContent.Transform;
        // The layout is rebuilt at once, as the height read below would otherwise still be that of
        // the earlier rows. Rows 300 high make the block 350 and the tip 550.
        Layout.RebuildNow(rows);
        rows.Parent!.Height = rows.Height + BelowRows;
        Transform.Height = rows.Height + BelowRows + AroundBlock;
    }

    public void ClearItem()
    {
        // The list is emptied along with the objects, or SetBlessItems would reuse destroyed rows.
        _cacheBlessItems.Clear();
        EngineUtil.ClearChildrenImmediate(Rect_BlessContent.Transform);
    }

    protected override void OnDisable() => ClearItem();

    private void SetBlessItems()
    {
        var blessings = BabylonTowerModel.Instance.GetBlessList();
        // Adds only the rows that are lacking; surplus ones from an earlier call are hidden below.
        while (_cacheBlessItems.Count < blessings.Count)
        {
            _cacheBlessItems.Add(UIHelper.AddChild(Rect_BlessContent, BlessItem).Add<BabylonTipBlessItemScript>());
        }

        foreach (var (index, row) in _cacheBlessItems.Index())
        {
            row.SceneObject.Active = index < blessings.Count;
            if (index < blessings.Count) row.SetItemData(index, blessings[index]);
        }
    }
}
