namespace Tessaroon.Art;

/// <summary>The shape of a campaign: four plates of land, and twelve places on one road through them.</summary>
public static class MapRoute
{
    public static readonly SKPoint[] Places =
    [
        new(400, 2050), new(960, 2130), new(1540, 2040),
        new(1800, 1520), new(1250, 1620), new(680, 1500),
        new(360, 1010), new(920, 1100), new(1490, 1000),
        new(1800, 500), new(1230, 590), new(640, 450),
    ];

    /// <summary>Mountains between the regions: base point and size.</summary>
    public static readonly (float X, float Y, float Size)[] Peaks =
        [(900, 330, 1.1f), (1500, 330, 1.2f), (1010, 400, 0.85f), (1400, 400, 0.9f), (640, 900, 1), (1240, 960, 0.9f), (1530, 1430, 0.9f)];

    /// <summary>Ponds, by their middle and half width.</summary>
    public static readonly (float X, float Y, float Half)[] Ponds =
        [(690, 1960, 84), (1250, 1970, 72), (960, 1450, 76), (1930, 1590, 64), (540, 1130, 66), (1230, 930, 60), (1960, 330, 62)];

    /// <summary>In the order in which they are won; three places stand on each.</summary>
    public static SKPath[] Lands() =>
    [
        Shapes.Smooth(new(80, 1900), new(260, 1790), new(520, 1850), new(830, 1900),
            new(1150, 1870), new(1450, 1800), new(1760, 1790), new(1900, 1890),
            new(1850, 2100), new(1640, 2240), new(1330, 2230), new(1010, 2310), new(600, 2250), new(260, 2290), new(90, 2160)),
        Shapes.Smooth(new(400, 1420), new(600, 1270), new(860, 1330), new(1180, 1400),
            new(1480, 1330), new(1700, 1240), new(1960, 1270), new(2090, 1440),
            new(2070, 1640), new(1860, 1700), new(1560, 1690), new(1300, 1780), new(1000, 1790), new(700, 1700), new(450, 1660)),
        Shapes.Smooth(new(80, 880), new(260, 740), new(520, 760), new(800, 860),
            new(1120, 850), new(1380, 750), new(1640, 760), new(1760, 900),
            new(1700, 1110), new(1460, 1170), new(1200, 1260), new(880, 1240), new(560, 1160), new(300, 1210), new(90, 1120)),
        Shapes.Smooth(new(330, 330), new(540, 170), new(850, 190), new(1120, 290),
            new(1400, 250), new(1690, 150), new(1960, 220), new(2090, 420),
            new(2060, 610), new(1840, 690), new(1540, 650), new(1290, 750), new(1000, 740), new(700, 640), new(420, 620)),
    ];

    /// <summary>The road as one soft line, ending at the given place.</summary>
    public static SKPath Road(int places)
    {
        var road = new SKPath();
        road.MoveTo(Places[0]);
        for (var i = 1; i < places; i++)
        {
            var (a, b) = (Places[i - 1], Places[i]);
            if (i % 3 == 0) // over to the next plate
                road.CubicTo((a.X + b.X * 2) / 3, a.Y - 40, b.X, b.Y + 260, b.X, b.Y);
            else
                road.CubicTo((a.X * 2 + b.X) / 3, a.Y + (i % 3 == 1 ? 70 : 50),
                    (a.X + b.X * 2) / 3, b.Y + (i % 3 == 1 ? 60 : 90), b.X, b.Y);
        }
        return road;
    }
}
