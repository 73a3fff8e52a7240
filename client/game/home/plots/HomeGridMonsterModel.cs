namespace Tessaroon.Client;

/// <summary>Which areas of the city have been won back from the sleepwalkers.</summary>
public sealed class HomeGridMonsterModel : Singleton<HomeGridMonsterModel>, ISessionState
{
    /// <summary>By area, the stage that was won there. Without a positive one the area is still held.</summary>
    private readonly Dictionary<int, int> unLockBlockInfo = [];

    public int GetZombieTimes(int areaId) => unLockBlockInfo.GetValueOrDefault(areaId) > 0 ? 1 : 0;

    public bool IsZombieGrid(int gridId) => ConfBuildingDefaultSpace.Get(gridId) is not { } plot || GetZombieTimes(plot.areaId) == 0;

    public void SetAreaZombie(int areaId, bool showZombie)
    {
        if (ConfBuildingZombies.Get(areaId) is not { } row) return;
        unLockBlockInfo[areaId] = showZombie ? 0 : row.levelId;
        NotificationManager.Instance.Notify(ApplicationCMD.SET_GRID_LOCK);
    }

    /// <summary>Replaces all that is known: the listed areas are won, all others held.</summary>
    public void ParseUnLockBlock(SCUnlockBlockInfo message)
    {
        unLockBlockInfo.Clear();
        foreach (var block in message.info) unLockBlockInfo[block.blockId] = Math.Max(block.stageId, 1);
        NotificationManager.Instance.Notify(ApplicationCMD.SET_GRID_LOCK);
    }

    public void ClearUnLockBlock() => unLockBlockInfo.Clear();

    /// <summary>The fights of the areas are read from their table each time, so there is nothing to drop.</summary>
    [Uncalled]
    public new void Clear()
    {
    }

    public void OnSessionEnded() => ClearUnLockBlock();
}
