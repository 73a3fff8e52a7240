namespace Tessaroon.Rules;

/// <summary>What a city must have before a builder may start, apart from the price.</summary>
public static class Requirements
{
    /// <summary>How many buildings of a type a level of the City Hall allows.</summary>
    public static int Allowed(ConfStrongholdLimit? hall, int type) => hall?.openNum.ElementAtOrDefault(type - 1) ?? 0;

    /// <param name="site">The type's row of level 0.</param>
    /// <param name="owned">How many of the type the player has, with those that a conversion has put aside.</param>
    public static Obstacle ToBuild(
        ConfBuilding site, ConfBuildingClass type, ConfBuildingDefaultSpace plot, ConfStrongholdLimit hall, int owned)
    {
        if (type.close == 1) return Obstacle.Closed;
        if (type.build != plot.spaceType) return Obstacle.WrongPlot;
        if (site.holdlLevel > hall.sn || plot.areaId > hall.openArea) return Obstacle.HallTooLow;
        return owned < Allowed(hall, type.sn) ? Obstacle.None : Obstacle.TooMany;
    }

    /// <param name="levelLimit">The level at which the server's switch ends all growth.</param>
    public static Obstacle ToUpgrade(ConfBuilding row, int hallLevel, int levelLimit)
    {
        if (row.nextLevelSn < 1 || row.level >= levelLimit) return Obstacle.TopLevel;
        return row.holdlLevel > hallLevel ? Obstacle.HallTooLow : Obstacle.None;
    }

    public static Obstacle ToConvert(ConfConvertBuilding conversion, int level, int hallLevel)
    {
        if (conversion.showNeedCastlLevel > hallLevel) return Obstacle.HallTooLow;
        return conversion.convertNeedLevel > level ? Obstacle.LevelTooLow : Obstacle.None;
    }

    /// <summary>Only a plain building becomes a new one; a converted one can just turn back into one that was put aside.</summary>
    /// <param name="owned">As in <see cref="ToBuild"/>, of the type that the conversion leads to.</param>
    public static bool AllowsNew(ConfConvertBuilding conversion, int rank, ConfStrongholdLimit? hall, int owned) =>
        rank == 1 && owned < Allowed(hall, conversion.convertList);
}
