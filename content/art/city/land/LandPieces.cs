using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>What stands on the land besides buildings, each placed by the middle of its ground.</summary>
public static class LandPieces
{
    private static readonly SKRectI Small = new(-80, -140, 100, 50);

    public static readonly Drawing
        PlotFree = CityPiece.Drawing(PlotArt.Free),
        PlotUnderConstruction = CityPiece.Drawing(PlotArt.UnderConstruction),
        PlotLocked = CityPiece.Drawing(PlotArt.Locked),
        RuinedHouse = CityPiece.Drawing(RuinArt.House),
        RuinedTower = CityPiece.Drawing(RuinArt.Tower),
        RuinedYard = CityPiece.Drawing(RuinArt.Yard),
        DeadTree = Prop(site => RuinArt.DeadTree(site, 0, 0, 1)),
        Tree = Prop(site => site.Tree(0, 0)),
        Pine = Prop(site => site.Pine(0, 0)),
        Bush = Prop(site => site.Bush(0, 0)),
        FloweringBush = Prop(site => site.Bush(0, 0, flowers: Palette.Red)),
        Rock = Prop(site => site.Rock(0, 0)),
        Haystack = Prop(site => site.Haystack(0, 0)),
        Lamp = Prop(site => site.Lamp(0, 0)),
        Fountain = Prop(site => site.Fountain(0, 0)),
        Boat = Prop(site => site.Boat(0, 0));

    private static Drawing Prop(Action<Site> build, [CallerMemberName] string name = "") => CityPiece.Drawing(build, Small, name);
}
