namespace Tessaroon.Art;

/// <summary>Every building by name, each in levels 1 to 3. A new one is one more line here.</summary>
public static class Buildings
{
    public static readonly IReadOnlyDictionary<string, Action<Site, int>> All = new Dictionary<string, Action<Site, int>>
    {
        ["stronghold"] = StrongholdArt.Draw,
        ["watchtower"] = WatchtowerArt.Draw,
        ["house"] = (site, level) => HouseArt.Draw(site, level),
        ["farm"] = FarmArt.Draw,
        ["food store"] = FoodStoreArt.Draw,
        ["iron mine"] = IronMineArt.Draw,
        ["iron store"] = IronStoreArt.Draw,
        ["training camp"] = CampArt.Draw,
        ["forge"] = ForgeArt.Draw,
        ["hunter lodge"] = LodgeArt.Draw,
        ["college"] = CollegeArt.Draw,
        ["alchemy lab"] = AlchemyArt.Draw,
        ["hatchery"] = HatcheryArt.Draw,
        ["market"] = MarketArt.Draw,
        ["rail mine"] = RailMineArt.Draw,
        ["deep mine"] = IronMineArt.Deep,
        ["mill farm"] = FarmArt.Mill,
        ["iron vault"] = IronStoreArt.GreatVault,
        ["market hall"] = FoodStoreArt.MarketHall,
        ["inn"] = HouseArt.Inn,
    };

    /// <summary>"building_food_store_1" to "building_food_store_3", and so for each.</summary>
    public static IEnumerable<Drawing> Drawings() =>
        from building in All
        from level in Enumerable.Range(1, 3)
        select CityPiece.Drawing(site => building.Value(site, level), name: $"building_{building.Key.Replace(' ', '_')}_{level}")
            with { Density = CityPiece.CityDensity };
}
