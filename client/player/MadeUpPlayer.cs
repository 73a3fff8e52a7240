namespace Tessaroon.Client;

/// <summary>A player who is logged in without a server, for scenes and tests. The tables must be loaded, as they are after Boot.</summary>
/// <example><c>new MadeUpPlayer { Level = 3, Gems = 0, Bag = { [4001] = 2 } }.LogIn();</c></example>
public sealed record MadeUpPlayer
{
    /// <summary>The server's time at the login, in Unix milliseconds: always the same noon, so that countdowns repeat.</summary>
    public const long Now = 1_780_315_200_000;

    public string Name { get; init; } = "Marlowe";
    public int Level { get; init; } = 12;
    public long Gems { get; init; } = 1250;
    public long Food { get; init; } = 840;
    public long Iron { get; init; } = 620;
    public long People { get; init; } = 40;
    public int Energy { get; init; } = 31;

    /// <summary>Counts by item id.</summary>
    public Dictionary<int, int> Bag { get; init; } = [];

    /// <summary>Some of every item that there is, for <see cref="Bag"/>.</summary>
    public static Dictionary<int, int> EveryItem => ConfItem.array.ToDictionary(row => row.sn, row => 1 + row.sn * 7 % 60);

    /// <summary>Runs the code of a real login, so the models raise the same events. The language stays as it is.</summary>
    /// <param name="adjust">Sets whatever else the server's record should say.</param>
    public PlayerModel LogIn(Action<DHuman>? adjust = null)
    {
        var player = PlayerModel.Instance;
        var human = new DHuman
        {
            id = 42,
            shrotId = "100042",
            name = Name,
            imageId = MadeUpFaces.Address(0),
            level = Level,
            exp = ConfHuman.Get(Level)?.exp * 3 / 5 ?? 0,
            diamond = Gems,
            food = Food,
            iron = Iron,
            recruit = People,
            pveEnergy = Energy,
            addPveEnergyTime = Now,
            timeCreate = Now - (long)TimeSpan.FromDays(9).TotalMilliseconds,
            lastLoginDate = Now,
            settings = new() { sound = true },
        };
        adjust?.Invoke(human);
        PlayerInfoModel.Instance.InitFromLoginData(human);

        var items = new SCItemInit();
        items.items.AddRange(Bag.Select(entry => new DItemInfo { sn = entry.Key, count = entry.Value }));
        var handler = new SCItemHandler();
        handler.OnSCItemInit(items);
        handler.OnSCItemGoodsInit(new());
        handler.OnSCExpItemInit(new());
        return player;
    }
}
