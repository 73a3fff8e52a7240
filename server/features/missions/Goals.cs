namespace Tessaroon.Server;

/// <summary>Measures how far a player has come towards one of <see cref="MissionGoals"/> or <see cref="ConditionIds"/>.</summary>
internal static class Goals
{
    private const int StartBuildings = 3;

    /// <param name="level">The level to win, or the total level that heroes must have.</param>
    public static int Measure(this Player player, int goal, int level) => goal switch
    {
        MissionGoals.WinLevel => player.HasWon(level) ? 1 : 0,
        MissionGoals.HallLevel => player.Get<City>().Hall.sn,
        MissionGoals.HeroesAtLevel => player.Heroes().Count(hero => hero.TotalLevel >= level),
        MissionGoals.NewBuildings => Math.Max(0, player.Get<City>().Standing.Count(building => building.Row.level > 0) - StartBuildings),
        _ => player.Get<MissionBook>().Totals.GetValueOrDefault(goal),
    };
}
