/*
 * Toggles windows and keeps the open list of each window group, whose entries follow the order of
 * the group's full list.
 */
namespace Tessaroon.Client;

public partial class WindowNavigator
{
    public void ToggleWindow(int id)
    {
        if (IsOpen(id)) HideWindow(id);
        else ShowWindow(id);
    }

    public bool IsWindowGroup(int id) => GetWindowData(id) is { FullList: not null };

    public void SetWindowOpenList(IEnumerable<int> ids, bool clear)
    {
        // Empties the list of every record, not just of the groups that the given ids belong to.
        if (clear)
            foreach (var record in windowMap.Values) record.OpenList?.Clear();
        foreach (var id in ids) SetWindowOpen(id, true);
    }

    /// <summary>Whether a member can be chosen in its group.</summary>
    public void SetWindowOpen(int id, bool open)
    {
        if (GroupOf(id) is not { FullList: { } members, OpenList: { } chosen }) return;
        // The index is the number of chosen members that stand before the id: with members 5, 7, 9
        // and chosen 5, 9, opening 7 counts one and gives 5, 7, 9.
        if (!open) chosen.Remove(id);
        else if (!chosen.Contains(id)) chosen.Insert(value: id, index: members.TakeWhile(member => member != id).Count(chosen.Contains));
    }

    public bool IsLoading(int id) => GetWindowData(id) is { IsLoading: true };
}
