using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>What stands on the land besides buildings, each placed by the middle of its ground.</summary>
[PictureSet("land")]
public static class LandPieces
{
    // Empty air costs as much to draw as leaves, and woods are many layers deep: the frames are tight.
    private static readonly SKRectI
        Small = new(-80, -140, 100, 50), Tall = new(-44, -92, 68, 22), Low = new(-32, -36, 42, 18), Plot = new(-140, -110, 150, 80),
        Stall = new(-64, -100, 92, 36), Bed = new(-52, -56, 56, 30);

    public static readonly Drawing
        PlotForResources = Prop(PlotArt.ForResources, Plot),
        PlotForStorage = Prop(PlotArt.ForStorage, Plot),
        PlotForWatchtower = Prop(PlotArt.ForWatchtower, Plot),
        PlotForWorkshops = Prop(PlotArt.ForWorkshops, Plot),
        PlotLocked = Prop(PlotArt.Locked, Plot),
        PlotHeld = Prop(PlotArt.Held, new(-140, -160, 150, 80)),
        RuinedHouse = Prop(RuinArt.House, new(-120, -150, 150, 70)),
        RuinedTower = Prop(RuinArt.Tower, new(-120, -170, 150, 70)),
        RuinedYard = Prop(RuinArt.Yard, new(-120, -160, 150, 70)),
        DeadTree = Prop(site => RuinArt.DeadTree(site, 0, 0, 1), Tall),
        Grave = Prop(site => RuinArt.Grave(site, 0, 0), Low),
        Tree = Prop(site => site.Tree(0, 0), Tall),
        LimeTree = Prop(site => site.Tree(0, 0, 1, Palette.Mix(Palette.Leaf, Palette.Straw, 0.3f)), Tall),
        AutumnTree = Prop(site => site.Tree(0, 0, 1, Palette.Mix(Palette.Leaf, Palette.Orange, 0.8f)), Tall),
        CherryTree = Prop(site => site.Tree(0, 0, 1, Palette.Light(Palette.Pink, 0.4f)), Tall),
        Pine = Prop(site => site.Pine(0, 0), Tall),
        Bush = Prop(site => site.Bush(0, 0), Low),
        FloweringBush = Prop(site => site.Bush(0, 0, flowers: Palette.Red), Low),
        GoldenBush = Prop(site => site.Bush(0, 0, flowers: Palette.Gold), Low),
        Rock = Prop(site => site.Rock(0, 0), Low),
        Crag = Prop(site => site.Crag(0, 0, 36, 1.1f), new(-76, -96, 120, 50)),
        Haystack = Prop(site => site.Haystack(0, 0)),
        Lamp = Prop(site => site.Lamp(0, 0), Tall),
        Fountain = Prop(site => site.Fountain(0, 0)),
        Boat = Prop(site => site.Boat(0, 0)),
        Palisade = Prop(site => site.Palisade(-33, 0, 33, 0, 27), new(-56, -82, 76, 46)),
        Gate = Prop(Landmarks.Gate, new(-70, -160, 100, 50)),
        Bridge = Prop(site => site.Bridge(124, 38, nearRail: false), Plot),
        BridgeRail = Prop(site => site.BridgeRail(124, 19), Plot),
        Jetty = Prop(site => site.Jetty(13), new(-170, -30, 50, 120)),
        Falls = Prop(Landmarks.Falls, new(-130, -200, 200, 60)),
        Kiosk = Prop(Landmarks.Kiosk, new(-100, -130, 120, 60)),
        Harvest = Prop(Landmarks.Harvest, Plot),
        Stores = Prop(Landmarks.Stores),
        Camp = Prop(Landmarks.Camp, Plot),
        Well = Prop(TownProps.Well, Stall),
        Tulips = Prop(site => TownProps.FlowerBed(site, Palette.Red), Bed),
        Marigolds = Prop(site => TownProps.FlowerBed(site, Palette.Gold), Bed),
        Wheat = Prop(TownProps.Wheat, new(-104, -72, 108, 56)),
        Casks = Prop(TownProps.Casks, Bed),
        Washing = Prop(TownProps.Washing, Stall),
        BreadStall = Prop(site => MarketArt.Stall(site, 0, 0, Palette.Orange, Palette.Gold), Stall),
        FruitStall = Prop(site => MarketArt.Stall(site, 0, 0, Palette.Blue, Palette.Red), Stall),
        OreCart = Prop(site => site.Cart(0, 0, Palette.Slate, Palette.Violet, alongX: true), Bed),
        GasPump = Prop(TownProps.GasPump);

    [PictureSet("buildingicon")]
    public static IEnumerable<Drawing> Buses =>
    [
        Prop(site => Landmarks.Bus(site, isBroken: false), Plot, "building_bus_new"),
        Prop(site => Landmarks.Bus(site, isBroken: true), Plot, "building_bus_broken"),
    ];

    private static Drawing Prop(Action<Site> build, SKRectI? frame = null, [CallerMemberName] string name = "") =>
        CityPiece.Drawing(build, frame ?? Small, name) with { Density = CityPiece.CityDensity };
}
