/*
 * Maps each building name to the code that paints it and derives the catalogue's pictures from
 * that table. Pictures expands each entry into its levels and adds the building sites; Drawings
 * and Halos both run that list through Each, once for the buildings and once for their halos. The
 * two sets use the same names, so a halo is found by the name of its building.
 */
namespace Tessaroon.Art;

/// <summary>Every building by name, each in levels 1 to 3, the City Hall in more. A new one is one more line here.</summary>
public static class Buildings
{
    /// <summary>
    /// The keys become part of the picture names, so renaming one renames its pictures.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Action<Site, int>> All = new Dictionary<string, Action<Site, int>>
    {
        ["stronghold"] = StrongholdArt.Draw,
        ["watchtower"] = WatchtowerArt.Draw,
        ["house"] = (site, level) => HouseArt.Draw(site, level),
        ["farm"] = FarmArt.Draw,
        ["food_store"] = FoodStoreArt.Draw,
        ["iron_mine"] = IronMineArt.Draw,
        ["iron_store"] = IronStoreArt.Draw,
        ["training_camp"] = CampArt.Draw,
        ["forge"] = ForgeArt.Draw,
        ["hunter_lodge"] = LodgeArt.Draw,
        ["college"] = CollegeArt.Draw,
        ["alchemy_lab"] = AlchemyArt.Draw,
        ["hatchery"] = HatcheryArt.Draw,
        ["market"] = MarketArt.Draw,
        ["rail_mine"] = RailMineArt.Draw,
        ["deep_mine"] = IronMineArt.Deep,
        ["mill_farm"] = FarmArt.Mill,
        ["iron_vault"] = IronStoreArt.GreatVault,
        ["market_hall"] = FoodStoreArt.MarketHall,
        ["inn"] = HouseArt.Inn,
    };

    /// <summary>
    /// The highest level: "house" yields building_house_1 to building_house_3.
    /// </summary>
    private static int StepsOf(string building) => building == "stronghold" ? StrongholdArt.Steps : 3;

    /// <summary>"building_food_store_1" to "building_food_store_3", and so for each; then the building sites.</summary>
    public static IEnumerable<(string Name, Action<Site> Draw)> Pictures =>
    [
        .. from building in All
           from level in Enumerable.Range(1, StepsOf(building.Key))
           select ($"building_{building.Key}_{level}", (Action<Site>)(site => building.Value(site, level))),
        ("building_upgrade_common", PlotArt.UnderConstruction),
        ("building_upgrade_castle", ScaffoldArt.Hall),
        ("building_upgrade_watchtower_001", ScaffoldArt.Tower),
    ];

    /// <summary>Without their smoke, which the city adds.</summary>
    [PictureSet("buildingicon")]
    public static IEnumerable<Drawing> Drawings() =>
        Each((piece, canvas) => (piece with { Plumes = [] }).Draw(canvas), CityPiece.CityDensity);

    /// <summary>
    /// Density 1 lies below the seamless limit of Recording, which therefore paints halos at double
    /// size and shrinks them.
    /// </summary>
    [PictureSet("buildinghalo")]
    public static IEnumerable<Drawing> Halos() => Each((piece, canvas) => piece.DrawHalo(canvas), density: 1);

    /// <summary>
    /// The name is passed on explicitly, or the caller's name would be filled in. The shared frame
    /// gives all of them one size and base point.
    /// </summary>
    private static IEnumerable<Drawing> Each(Action<CityPiece, SKCanvas> paint, float density) =>
        from picture in Pictures
        select Drawing.Around(CityPiece.Frame, pen => paint(CityPiece.Of(picture.Draw), pen.Canvas), picture.Name)
            with { Density = density };
}
