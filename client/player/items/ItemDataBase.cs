namespace Tessaroon.Client;

/// <summary>An item of the player with its row of the item table.</summary>
public class ItemDataBase
{
    /// <summary>Null only for a display item of an unknown id. What the server sent always has a row.</summary>
    public ConfItem? ConfItem { get; set; }

    public int ID { get; set; }

    /// <summary>An item that the tables do not know yet is still the player's, so it gets a row that shows its id.</summary>
    protected void Identify(int sn)
    {
        ID = sn;
        ConfItem = ConfItem.Get(sn);
        if (ConfItem is not null) return;
        Log.Error($"ConfItem has no item {sn}");
        ConfItem = new() { sn = sn, name = $"#{sn}", star = 1 };
    }

    protected bool FindRow(int sn)
    {
        ConfItem = ConfItem.Get(sn);
        if (ConfItem is null) EngineLog.Info($"{sn}");
        return ConfItem is not null;
    }
}
