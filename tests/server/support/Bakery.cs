namespace Tessaroon.Server.Tests;

/// <summary>A feature that uses every seam: an order costs a gem a loaf, and the bread comes an hour later.</summary>
internal sealed class Bakery : IFeature
{
    public const int Burnt = 13;

    // A request that no real feature will ever answer.
    public static CSCompleteUpgradeBuilding Order(int loaves, int oven = 1) => new() { buildingId = loaves, mode = oven };

    public void Register(Registry on)
    {
        on.NewPlayer(player => player.Get<Book>().Orders.Add(0));
        on.Login(LoginStage.City, player => player.Push(new SCInform { content = string.Join(',', player.Get<Book>().Orders) }));
        on.Request<CSCompleteUpgradeBuilding>(Bake, refused: _ => new SCItemUse { result = false });
        on.Timer<Baked>((player, baked, _) => player.Give(baked.Oven == 1 ? ResourceIds.Bread : -1, baked.Loaves));
    }

    private static void Bake(Player player, CSCompleteUpgradeBuilding order)
    {
        player.Get<Book>().Orders.Add(order.buildingId);
        player.SetTimer(new Baked(order.mode, order.buildingId), player.Now + TimeSpan.MillisecondsPerHour);
        player.Push(new SCItemUse { result = true });
        player.Pay(ResourceIds.Gems, order.buildingId);
        ArgumentOutOfRangeException.ThrowIfEqual(order.buildingId, Burnt);
    }

    private sealed record Baked(int Oven, int Loaves);

    private sealed class Book
    {
        public List<int> Orders { get; set; } = [];
    }
}
