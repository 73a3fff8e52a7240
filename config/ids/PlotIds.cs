namespace Tessaroon.Config;

/// <summary>Keys of <see cref="ConfBuildingDefaultSpace"/> that have a fixed use.</summary>
public static class PlotIds
{
    public const int CityHall = 1001;
    public const int Watchtower = 1002;
    public const int FirstPantry = 1003;
    public const int FirstFarm = 1004;

    // The two on which the tutorial builds.
    public const int FirstCamp = 1008;
    public const int FirstForge = 1010;
}
