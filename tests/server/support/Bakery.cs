namespace Tessaroon.Server.Tests;

/// <summary>A feature that uses every seam: an order costs a gem a loaf, and the bread comes an hour later.</summary>
internal sealed class Bakery : IFeature
{
    public const int Burnt = 13;

    // A request that no real feature will ever answer.
    public static CSGmCmd Order(int loaves, int oven = 1) => new() { operateType = loaves, msgParams = { $"{oven}" } };

    public static TestServer Open() => new(options => options with { Features = [new Bakery()] });

    public void Register(Registry on)
    {
        on.NewPlayer(player => player.Get<Book>().Orders.Add(0));
        on.Login(LoginStage.City, player => player.Push(new SCInform { content = string.Join(',', player.Get<Book>().Orders) }));
        on.Request<CSGmCmd>(Bake, refused: _ => new SCItemUse { result = false });
        on.Timer<Baked>((player, baked, _) => player.Give(baked.Oven == "1" ? ResourceIds.Bread : -1, baked.Loaves));
    }

    private static void Bake(Player player, CSGmCmd order)
    {
        player.Get<Book>().Orders.Add(order.operateType);
        player.SetTimer(new Baked(order.msgParams[0], order.operateType), player.Now + TimeSpan.MillisecondsPerHour);
        player.Push(new SCItemUse { result = true });
        player.Pay(ResourceIds.Gems, order.operateType);
        ArgumentOutOfRangeException.ThrowIfEqual(order.operateType, Burnt);
    }

    private sealed record Baked(string Oven, int Loaves);

    private sealed class Book
    {
        public List<int> Orders { get; set; } = [];
    }
}
