namespace Tessaroon.Client;

public partial class WindowNavigator
{
    public static bool ContainsKey(int[]? ids, int id) => ids.AsSpan().Contains(id);

    public bool IsWindowGroup(int id) => GetWindowData(id) is { FullList: not null };

    /// <summary>The group that the window belongs to, or else its own id.</summary>
    public int GetRealWindowId(int id) => GroupOf(id)?.Id ?? id;

    public void SetWindowOpenList(IEnumerable<int> ids, bool clear)
    {
        if (clear)
            foreach (var record in windowMap.Values) record.OpenList?.Clear();
        foreach (var id in ids) SetWindowOpen(id, true);
    }

    /// <summary>Whether a member can be chosen in its group.</summary>
    public void SetWindowOpen(int id, bool open)
    {
        if (GroupOf(id) is not { FullList: { } members, OpenList: { } chosen }) return;
        if (!open) chosen.Remove(id);
        else if (!chosen.Contains(id)) chosen.Insert(value: id, index: members.TakeWhile(member => member != id).Count(chosen.Contains));
    }

    protected virtual IWindowGroup? CreateWindowGroup() => null;

    private WindowData? GroupOf(int id)
    {
        foreach (var record in windowMap.Values)
            if (ContainsKey(record.FullList, id)) return record;
        return null;
    }

    private IWindow? MakeGroup(WindowData record)
    {
        var group = CreateWindowGroup();
        group?.DataProvider = record.OpenList;
        return group as IWindow;
    }

    /// <summary>A member is shown by its group, which then opens it under a parent of its own.</summary>
    private WindowData ThroughGroup(WindowData asked)
    {
        if (GroupOf(asked.Id) is not { } group)
        {
            if (asked.FullList is not null) asked.Data = null;
            return asked;
        }

        asked.LevelGroup = group.Id;
        group.Data = new WindowGroupData(asked.Id, asked.Data);
        return asked.Parent is null ? group : asked;
    }
}
