using static Tessaroon.Client.BuildingWords;

namespace Tessaroon.Client;

/// <summary>Names what growing opens, for the buildings whose gain is no number.</summary>
internal static class BuildingOutlook
{
    public static string OfHall(int level)
    {
        if ((ConfStrongholdLimit.Get(level), ConfStrongholdLimit.Get(level + 1)) is not ({ } now, { } next)) return "";
        List<string> news =
        [
            .. from kind in ConfBuildingClass.array
               let before = now.openNum.ElementAtOrDefault(kind.sn - 1)
               let more = next.openNum.ElementAtOrDefault(kind.sn - 1) - before
               where more > 0
               select GameText.Of(kind.name) + (before > 0 ? $"\u00A0+{more}" : ""),
        ];
        if (next.openArea > now.openArea) news.Add(GameText.Of("building_next_area"));
        return news is [] ? GameText.Of("building_next_levels") : Opens(level + 1, news);
    }

    public static string OfRecipes(ConfBuilding workshop) => Nearest(
        workshop.level,
        from recipe in ConfCraftFormula.array
        where recipe.buildingClass == workshop.buildingClass
        select (recipe.craftLevel, ConfItem.Get(recipe.craftItem)?.name));

    public static string OfClasses(int level) =>
        Nearest(level, ConfTrainningFormula.array.Select(lesson => (lesson.trainLevel, (string?)lesson.trainningName)));

    /// <summary>A higher College changes only what farewells bring.</summary>
    public static string OfFarewells(int level) =>
        Nearest(level, ConfDisenchantLoot.array.Select(loot => (loot.buildingLevel, (string?)"building_next_farewells")).Distinct());

    /// <summary>The first level above this one that opens something, which need not be the next.</summary>
    private static string Nearest(int level, IEnumerable<(int Level, string? NameKey)> offers) =>
        offers.Where(offer => offer.Level > level).GroupBy(offer => offer.Level).MinBy(group => group.Key) is { } nearest
            ? Opens(nearest.Key, nearest.Select(offer => GameText.Of(offer.NameKey)))
            : GameText.Of("building_next_nothing");

    private static string Opens(int level, IEnumerable<string> names) =>
        GameText.Of("building_next_opens", level, $"<b>{string.Join(", ", names)}</b>");
}
