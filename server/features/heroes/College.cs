namespace Tessaroon.Server;

/// <summary>The building that farewells and errands need.</summary>
internal static class College
{
    /// <summary>0 while none stands.</summary>
    public static int CollegeLevel(this Player player) => player.Get<City>().Standing
        .Where(building => building.Row.buildingClass == BuildingIds.College).Select(building => building.Row.level).DefaultIfEmpty().Max();
}
