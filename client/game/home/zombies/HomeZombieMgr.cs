/*
 * Keeps the groups of sleepwalkers in step with the unlocked areas and the fights counted there.
 * OnOpen hooks the frame and two notifications and then runs SetGridLockShow, which hands the open
 * areas to CreateZombie; that makes a group, removes it or leaves it alone. After each such change
 * MoveSign brings the sign to the lowest area with a group, and signedArea remembers which that
 * is. OnClose unhooks and clears everything, so a reopening builds it anew.
 */
namespace Tessaroon.Client;

/// <summary>Puts sleepwalkers into each open area that has not been won, and a sign on the first of these.</summary>
public sealed class HomeZombieMgr(SceneObject container) : IOwner
{
    private readonly Dictionary<int, List<HomeZombie>> homeZombieDict = [];
    private readonly Dictionary<int, HomeZombieSign> signs = [];
    private readonly WalkerClock clock = new();
    private int? signedArea;

    public bool IsDestroyed => container.IsDestroyed;

    /// <summary>To be read once a frame.</summary>
    public float DeltaTime => clock.TakeStep();

    public void OnOpen()
    {
        RunTimer.Instance.OnUpdate += OnUpdate;
        NotificationManager.Instance.Add(ApplicationCMD.SET_GRID_LOCK, SetGridLockShow);
        NotificationManager.Instance.Add(ApplicationCMD.SET_ZombieSign_State, SetZombieSignState);
        SetGridLockShow();
    }

    public void OnClose()
    {
        RunTimer.Instance.OnUpdate -= OnUpdate;
        NotificationManager.Instance.Remove(ApplicationCMD.SET_GRID_LOCK, SetGridLockShow);
        NotificationManager.Instance.Remove(ApplicationCMD.SET_ZombieSign_State, SetZombieSignState);
        clock.Pause();
        Dispose();
    }

    public void Dispose()
    {
        homeZombieDict.Clear();
        signs.Clear();
        // Otherwise a reopening with the same lowest area would end at the early return in
        // MoveSign, and no sign would appear.
        signedArea = null;
        EngineUtil.ClearChildrenImmediate(container.Transform);
    }

    public void OnUpdate()
    {
        var seconds = DeltaTime;
        foreach (var group in homeZombieDict.Values)
            foreach (var zombie in group) zombie.OnUpdate(seconds);
    }

    public void SetGridLockShow()
    {
        var last = HomeGridLockModel.Instance.UnlockArea;
        // Area 1 waits for the fights of area 0: with a fightNumber of 1 and none fought, 0 < 1
        // holds and only area 0 is filled. Without a row the comparison is false and area 1 is
        // filled too.
        if (last == 1 && HomeGridMonsterModel.Instance.GetZombieTimes(0) < ConfBuildingZombies.Get(0)?.fightNumber) last = 0;
        for (var area = 0; area <= last; area++) CreateZombie(area);
    }

    public void CreateZombie(int areaId)
    {
        // Can be repeated for an area, as a group that stands is not built twice.
        if (HomeGridMonsterModel.Instance.GetZombieTimes(areaId) != 0) DestoryZombie(areaId);
        else if (!homeZombieDict.ContainsKey(areaId) && ConfBuildingZombies.Get(areaId) is { fightNumber: 1, monsterId: not "" } row)
            homeZombieDict[areaId] = [.. GroupOf(row)];
        MoveSign();
    }

    public void DestoryZombie(int areaId)
    {
        if (!homeZombieDict.Remove(areaId, out var group)) return;
        foreach (var zombie in group) zombie.Dispose();
        MoveSign();
    }

    /// <param name="value">The area, and 1 to show its sign.</param>
    public void SetZombieSignState(object? value) =>
        EventValue.Unpack<IReadOnlyList<int>>(ApplicationCMD.SET_ZombieSign_State, value, numbers =>
        {
            // An area that has had no sign yet is passed over. Hiding leaves the sign in the
            // dictionary, so a later 1 shows it again.
            if (!signs.TryGetValue(numbers[0], out var sign)) return;
            if (numbers[1] == 1) sign.OnOpen();
            else sign.Dispose();
        });

    /// <summary>The rails lay themselves (<see cref="HomeRailMgr"/>); a patch may tie them to the sleepwalkers.</summary>
    [Uncalled]
    public void SetRailVisible(int unlockLv)
    {
    }

    /// <summary>
    /// Zip stops at the shortest list, so three names with two routes give two figures. The index
    /// is taken before the filter, so a missing route leaves a gap in the view names, such as 0 and
    /// 2.
    /// </summary>
    private IEnumerable<HomeZombie> GroupOf(ConfBuildingZombies row) =>
        from each in row.monsterId.Split(',').Zip(row.monsterRoute, row.monsterSize).Index()
        let route = ConfZombiesPosDic.Get(each.Item.Second)
        where route is not null
        select new HomeZombie(container.Transform, route, row.sn, each.Item.First, each.Index, each.Item.Third);

    private void MoveSign()
    {
        int? lowest = homeZombieDict.Count > 0 ? homeZombieDict.Keys.Min() : null;
        if (lowest == signedArea) return;
        // Noted before the return below, so that it also becomes null when the last group goes,
        // and a later group in the same area gets its sign.
        signedArea = lowest;
        foreach (var each in signs.Values) each.Dispose();
        if (lowest is not { } area) return;
        if (!signs.ContainsKey(area)) signs[area] = new(container.Transform, area, ConfBuildingZombies.Get(area)!.battlePos);
        signs[area].OnOpen();
    }
}
