/*
 * Keeps the selection as entry indices, not in the cells, so it outlasts the reuse of a cell for
 * another entry. ChangeSelect alters the indices first, then matches the shown cells to them, then
 * raises the event.
 */
namespace Tessaroon.Client;

public sealed partial class ScrollList
{
    public event Action<ScrollList>? OnSelectChange;
    public event Action<ScrollList, ScrollListItem>? OnItemClick;

    public bool AllowMultipleSelect { get; set; }

    /// <summary>With so many selected, a tap on another does nothing.</summary>
    public int MultipleSelectMaxNum { get; set; } = 100;

    /// <summary>In the order in which they were selected.</summary>
    [NotCopied]
    public List<int> SelectedIndices { get; } = [];

    /// <summary>
    /// Gives -1 when nothing is selected. With multiple selection, writing adds an index, so
    /// reading may still give an earlier one.
    /// </summary>
    [NotCopied]
    public int SelectedIndex { get => SelectedIndices is [var first, ..] ? first : -1; set => ChangeSelect(value, true); }

    public List<object?> SelectedItems => SelectedIndices.ConvertAll(index => DataProvider[index]);

    public bool IsItemSelect(int index) => SelectedIndices.Contains(index);

    public void ChangeSelect(int index, bool selected)
    {
        if (selected && !AllowMultipleSelect) SelectedIndices.Clear();
        if (!selected) SelectedIndices.Remove(index);
        else if (!IsItemSelect(index)) SelectedIndices.Add(index);
        // Only cells that differ are switched; entries without a cell get their state from Fill
        // later.
        foreach (var item in items.Where(item => item.IsSelected != IsItemSelect(item.index))) item.IsSelected = !item.IsSelected;
        OnSelectChange.Raise(this);
    }

    internal void ReportClick(ScrollListItem item)
    {
        // The cell must have switched its own state before it reports.
        ChangeSelect(item.index, item.IsSelected);
        OnItemClick.Raise(this, item);
    }
}
