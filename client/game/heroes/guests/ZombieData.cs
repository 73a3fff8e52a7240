namespace Tessaroon.Client;

/// <summary>A sleepwalker who stays in the city until he wakes up.</summary>
public sealed class ZombieData
{
    public DZombie Dzombie { get; private set; } = new();
    public long ID { get; private set; }
    public bool IsNew { get; private set; }
    public ConfZombie? ConfigZombie { get; private set; }
    public string Name => GameText.Of(ConfigZombie?.name);

    /// <summary>He still sleeps.</summary>
    public bool IsZombieActive => LeftTime >= 0;

    /// <summary>Seconds until he wakes up; below 0 afterwards.</summary>
    public int LeftTime =>
        int.CreateSaturating((Dzombie.createTime / 1000) + (ConfigZombie?.time ?? 0) - PlayerInfoModel.Instance.CurrentTimestamp);

    public static ZombieData From(DZombie record)
    {
        var zombie = new ZombieData();
        zombie.InitData(record);
        return zombie;
    }

    public void InitData(DZombie dZombie)
    {
        Dzombie = dZombie;
        ID = dZombie.id;
        IsNew = dZombie.isNew;
        ConfigZombie = ConfZombie.Get(dZombie.confId);
        if (ConfigZombie is null) Log.Error($"config is null id{ID}configId :{dZombie.confId}");
    }

    /// <summary>One who is only shown.</summary>
    [Uncalled]
    public void InitBySn(int confId)
    {
        IsNew = true;
        ConfigZombie = ConfZombie.Get(confId);
        if (ConfigZombie is null) Log.Error($"configId :{confId}");
    }

    public void ClearNewState() => IsNew = false;
}
