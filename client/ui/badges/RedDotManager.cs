namespace Tessaroon.Client;

/// <summary>Counts what waits for the player, by <see cref="RedDotType"/>, and keeps the badges of each key up to date.</summary>
public sealed class RedDotManager : Singleton<RedDotManager>, ISessionState
{
    public const int Subtract = -1, Set = 0, Add = 1;
    public const int Cap = 99;

    private readonly Dictionary<int, int> counts = [];
    private readonly Dictionary<int, List<RedDot>> badges = [];
    private readonly Dictionary<int, List<int>> groups = [];

    /// <summary>At most 99, and 0 while the tutorial leaves the player no choice.</summary>
    public int GetPoint(int key)
    {
        if (GuideManager.Instance.IsForceGuide) return 0;
        return Math.Min(groups.TryGetValue(key, out var children) ? children.Sum(GetPoint) : counts.GetValueOrDefault(key), Cap);
    }

    /// <param name="mode"><see cref="Subtract"/>, <see cref="Set"/> or <see cref="Add"/>.</param>
    public void SetPoint(int key, int count, int mode = Set)
    {
        var isKnown = counts.TryGetValue(key, out var stored);
        if (mode == Subtract && isKnown) counts[key] = Math.Max(stored - count, 0);
        else if (mode == Add) counts[key] = stored + count;
        else if (mode == Set || (mode != Subtract && !isKnown)) counts[key] = count;
        Refresh(shown => shown == key || groups.ContainsKey(shown));
    }

    /// <summary>A badge keeps the keys that it had, until <see cref="RemovePoint"/>, and shows the one that changed last.</summary>
    public void AddPoint(int key, RedDot badge)
    {
        if (!badges.TryGetValue(key, out var registered)) badges[key] = registered = [];
        registered.RemoveAll(each => !each.IsAlive || each == badge);
        registered.Add(badge);
        badge.pointType = key;
        badge.RefreshPoint(GetPoint(key));
    }

    [Uncalled]
    public void RemovePoint(int key, RedDot badge) => badges.GetValueOrDefault(key)?.Remove(badge);

    /// <summary>The key then reads as the sum of its children, which must not lead back to it.</summary>
    [Uncalled]
    public void AddGroup(int key, List<int> children) => groups[key] = children;

    /// <summary>For the end of a forced step of the tutorial, during which badges hide.</summary>
    public void RefreshAll() => Refresh(_ => true);

    /// <summary>Forgets the counts. Badges that live on stay registered, or they would be deaf after a reconnection.</summary>
    public new void Clear()
    {
        counts.Clear();
        RefreshAll();
    }

    void ISessionState.OnSessionEnded() => Clear();

    private void Refresh(Func<int, bool> isAffected)
    {
        // A badge registers when it is first shown, so both loops go through copies.
        foreach (var key in badges.Keys.Where(isAffected).ToArray())
        {
            var count = GetPoint(key);
            foreach (var badge in badges[key].Where(each => each.IsAlive).ToArray()) badge.RefreshPoint(count);
        }
    }
}
