namespace Tessaroon.Client;

public partial class WindowNavigator
{
    public static bool ContainsKey(int[]? ids, int id) => ids.AsSpan().Contains(id);

    /// <summary>The group that the window belongs to, or else its own id.</summary>
    public int GetRealWindowId(int id) => GroupOf(id)?.Id ?? id;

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
