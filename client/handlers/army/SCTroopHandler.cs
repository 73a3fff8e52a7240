namespace Tessaroon.Client;

/// <summary>Keeps the troops as the server has them.</summary>
public sealed class SCTroopHandler : MessageHandler
{
    private static TroopModel Troops => TroopModel.Instance;

    [Receives]
    public void OnSCTroopInit(SCTroopInit message) =>
        Troops.Load([.. message.troops.Select(troop => troop.id)], [.. message.troops.Select(TroopData.From)]);

    [Receives]
    public void OnSCTroopUpdate(SCTroopUpdate message)
    {
        if (!Troops.IsInit) Troops.Load([], []);
        foreach (var troop in message.add) Troops.Add(troop.id, TroopData.From(troop));
        foreach (var id in message.del) Troops.Remove(id);
        foreach (var troop in message.mod) Troops.UpdateData(troop.id, TroopData.From(troop));
    }

    /// <summary>The lock itself comes as an update; only a refusal is news.</summary>
    [Receives]
    public void OnSCTroopLock(SCTroopLock message) => Granted(message.result);
}
