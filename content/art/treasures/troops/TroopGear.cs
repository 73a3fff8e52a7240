/*
 * Supplies hats as Piece values and hand-held things as methods, which TroopPeople assigns to Hat
 * and Tool. All are drawn around an origin of their own, with negative y upwards. Several take
 * Cloth or Trim from the person being drawn, so one design changes colour with its wearer. Within
 * each, later shapes cover the ends of earlier ones.
 */
namespace Tessaroon.Art;

/// <summary>What only troops wear and carry, in the units of the people kit.</summary>
public static class TroopGear
{
    /// <summary>A saucepan as a helmet.</summary>
    public static readonly Piece Saucepan = new(p =>
    {
        // The handle comes first so that the pan covers its inner end; the light rim comes last
        // and covers the pan's lower edge.
        p.Solid("M-50,-54 L-92,-66 C-100,-68 -102,-56 -94,-53 L-52,-40Z", Palette.DarkWood, 4.5f, 4);
        p.Solid("M-52,-18 L-54,-66 C-28,-76 30,-76 56,-68 L55,-20 C26,-8 -24,-6 -52,-18Z", Palette.Steel, 4.5f, 8);
        p.Solid("M-58,-14 C-24,-2 26,-4 60,-17 L59,-29 C26,-16 -24,-14 -57,-26Z", Palette.Light(Palette.Steel, 0.4f), 4, 3);
    });

    /// <summary>
    /// The brim follows the crown and hides its open bottom. Only the knob takes the wearer's trim.
    /// </summary>
    public static readonly Piece KettleHat = new(p =>
    {
        p.Solid("M-48,-22 C-52,-62 -26,-82 3,-82 C34,-82 54,-62 52,-24Z", Palette.Steel, 4.5f, 8);
        p.Line("M2,-80 C0,-60 0,-44 2,-28", 4, Palette.Shade(Palette.Steel, 0.4f));
        p.Solid("M-76,-8 C-66,-28 -48,-30 -44,-28 C-16,-18 20,-18 46,-30 C58,-34 74,-28 80,-12 C50,2 -46,4 -76,-8Z",
            Palette.Steel, 4.5f, 6);
        p.Oval(3, -82, 8, 7, p.Who.Trim, 4, 2);
    });

    /// <summary>
    /// The feather is painted first, so the crown hides its lower end. The brim comes last and
    /// overlaps the band.
    /// </summary>
    public static readonly Piece Plumed = new(p =>
    {
        p.Solid("M-30,-58 C-70,-62 -96,-92 -92,-128 C-70,-122 -36,-108 -14,-66Z", Palette.Milk, 4.5f, 7);
        p.Line("M-80,-112 C-60,-100 -44,-84 -28,-64", 3, Palette.Shade(Palette.Milk, 0.3f));
        p.Solid("M-44,-26 C-42,-64 -20,-78 6,-78 C34,-78 48,-60 48,-28Z", p.Who.Cloth);
        p.Solid("M-45,-28 C-16,-18 20,-18 48,-30 L48,-46 C20,-34 -18,-34 -45,-42Z", p.Who.Trim, 3.5f, 4);
        p.Solid("M-84,-22 C-66,-38 -48,-32 -42,-28 C-16,-18 20,-18 46,-29 C62,-38 84,-40 90,-30 C78,-6 34,-2 2,-4 C-34,-2 -74,-4 -84,-22Z",
            p.Who.Cloth);
    });

    /// <summary>
    /// The outline runs round the outside and back along the inside, leaving the face open. The
    /// trim line keeps close to that inner edge, so both need changing together.
    /// </summary>
    public static readonly Piece SunHood = new(p =>
    {
        p.Solid("M-54,44 C-68,-10 -48,-66 4,-70 C54,-66 70,-10 56,40 C52,12 50,-6 42,-18 C26,-30 -10,-34 -28,-22 C-40,-8 -40,20 -38,42 " +
        "C-44,50 -50,50 -54,44Z", p.Who.Cloth);
        p.Line("M45,-16 C28,-34 -10,-38 -31,-24 C-44,-8 -44,18 -42,40", 5, p.Who.Trim);
        p.Solid(Shapes.Star(8, -46, 20, 13, 8, 2), Palette.Orange, 4, 3);
        p.Oval(8, -46, 9, 9, Palette.Gold, 3, 2);
    });

    /// <summary>
    /// The blade reaches down to y -62 and covers the handle's top at -86. The pennant uses the
    /// trim, so it is gold for Watch and steel for Lancer.
    /// </summary>
    public static void Pike(PeoplePen p)
    {
        Tools.Handle(p, 60, -86);
        p.Solid("M-16,-80 L0,-130 L16,-80 L30,-70 L14,-62 L-14,-62 L-30,-70Z", Palette.Steel, 4.5f, 5);
        p.Solid("M0,-60 L34,-52 L20,-42 L34,-32 L0,-28Z", p.Who.Trim, 4.5f, 4);
    }

    /// <summary>
    /// The soup's oval has a half width of 30 at y -92, matching the bowl's opening from -30 to 30.
    /// </summary>
    public static void Ladle(PeoplePen p)
    {
        p.Cord("M0,26 L0,-66", 7, Palette.Steel);
        p.Solid("M-30,-92 L30,-92 C30,-66 14,-58 0,-58 C-14,-58 -30,-66 -30,-92Z", Palette.Steel, 4.5f, 6);
        p.Oval(0, -92, 30, 9, Palette.Orange, 4.5f, 2);
        p.Dot(-8, -93, 4, 2.5f, Palette.Clover);
    }

    /// <summary>
    /// The star reaches below the staff's top at y -70 and hides it. It repeats the colours of the
    /// SunHood's star.
    /// </summary>
    public static void SunStaff(PeoplePen p)
    {
        p.Cord("M0,60 L0,-70", 8, Palette.Milk);
        p.Solid(Shapes.Star(0, -96, 36, 25, 8, 3), Palette.Orange, 4.5f, 4);
        p.Oval(0, -96, 18, 18, Palette.Gold, 4, 5);
    }
}
