namespace Tessaroon.Client;

/// <summary>What a lookout or an area of the city brings for good, in the level's window and in its result.</summary>
internal static class LastingGain
{
    public static ConfBuildingZombies? AreaOf(ConfLevelInfo level) => ConfBuildingZombies.array.Find(row => row.levelId == level.sn);

    /// <summary>Empty for a level that can be won again.</summary>
    public static string Of(ConfLevelInfo? level)
    {
        if (level is not { dropID: 0 }) return "";
        return AreaOf(level) is { } area
            ? GameText.Of("campaign_area_gain", ConfBuildingDefaultSpace.array.Count(plot => plot.areaId == area.sn))
            : GameText.Of("campaign_lookout_gain", ConfOutpostsAdd.Get(1)?.star1MaxLevel ?? 0);
    }
}
