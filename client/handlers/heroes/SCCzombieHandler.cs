namespace Tessaroon.Client;

/// <summary>Keeps the sleepwalker guests as the server has them.</summary>
public sealed class SCCzombieHandler : MessageHandler
{
    /// <summary>A second list brings those who are not here yet, and sends nobody away.</summary>
    [Receives]
    public void OnSCZombieInit(SCZombieInit message)
    {
        Change(ZombieModel.Instance, Known(message.zombies), [], [], zombie => zombie.ID, zombie => zombie);
        HeroModel.Instance.SetAllListPoint();
    }

    [Receives]
    public void OnSCZombieUpdate(SCZombieUpdate message)
    {
        Change(ZombieModel.Instance, Known(message.add), message.del, Known(message.mod), zombie => zombie.ID, zombie => zombie);
        HeroModel.Instance.SetAllListPoint();
    }

    [Receives]
    public void OnSCResolveZombie(SCResolveZombie message)
    {
        if (!message.result) Log.Error($"OnSCResolveZombie error:{message.errorCode}");
        NotificationManager.Instance.Notify(ApplicationCMD.RefreshZombieDispose, message);
    }

    private static List<ZombieData> Known(List<DZombie> records) =>
        [.. records.Where(record => record.confId != 0).Select(ZombieData.From).Where(zombie => zombie.ConfigZombie is not null)];
}
