namespace Tessaroon.Client;

/// <summary>What a row of supplies would bring this player now, and for how many gems.</summary>
public readonly record struct GoodsOffer(long Now, long After, int Price, bool IsStopped)
{
    public const int HeroPlaces = 5;

    private static PlayerModel Player => PlayerModel.Instance;

    public static GoodsOffer Of(ConfShop goods) => (GoodsKind)goods.typeId switch
    {
        GoodsKind.Bread => OfStore(goods, Player.Food, Player.Max_Food, Player.TableFood),
        GoodsKind.Iron => OfStore(goods, Player.Mineral, Player.Max_Mineral, Player.TableIron),
        GoodsKind.Energy when ApplicationModel.Instance.CloseMaxPveEnergy =>
            OfEnergy(goods, Player.PveEnergy, Player.Max_PveEnergy) with { After = Player.PveEnergy + Player.Max_PveEnergy },
        GoodsKind.Energy => OfEnergy(goods, Player.PveEnergy, Player.Max_PveEnergy),
        GoodsKind.RaidFlags => OfEnergy(goods, Player.RaidEnergy, Player.Max_RaidEnergy),
        GoodsKind.HeroPlaces =>
            OfSteps(
                Player.MaxHeroBagNum, HeroPlaces, Player.BuyHeroBagAmount, ConfHeroBag.array.Count, step => ConfHeroBag.Get(step)?.costGem),
        GoodsKind.Team => OfSteps(
            EditTeamNewModel.Instance.normalTeamList.Count, 1, EditTeamNewModel.Instance.BuyTeamCount, ConfAddTeam.array.Count,
            step => ConfAddTeam.Get(step)?.addPrice),
        _ => new(0, 0, goods.price, IsStopped: false),
    };

    private static GoodsOffer OfStore(ConfShop goods, long owned, long most, List<PlayerModel.DiamondPair> prices)
    {
        var amount = ShopPrices.Refill(goods, owned, most);
        return new(owned, owned + amount, Player.GetLackTokForGem(amount, prices), IsStopped: amount == 0);
    }

    private static GoodsOffer OfEnergy(ConfShop goods, int owned, int most) => new(owned, most, goods.price, IsStopped: owned >= most);

    private static GoodsOffer OfSteps(int owned, int gain, int bought, int steps, Func<int, int?> priceOf) =>
        new(owned, owned + gain, priceOf(Math.Min(bought + 1, steps)) ?? 0, IsStopped: bought >= steps);
}
