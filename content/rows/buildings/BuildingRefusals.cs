namespace Tessaroon.Rows;

/// <summary>Keys of the tips with which the server refuses a builder's work or a harvest.</summary>
public static class BuildingRefusals
{
    public const string Unknown = "refusal_building_unknown";
    public const string Busy = "refusal_building_busy";
    public const string NoBuilder = "refusal_no_builder";
    public const string PlotTaken = "refusal_plot_taken";
    public const string WrongPlot = "refusal_wrong_plot";
    public const string HallTooLow = "refusal_hall_too_low";
    public const string TooMany = "refusal_too_many";
    public const string TopLevel = "refusal_top_level";
    public const string LevelTooLow = "refusal_level_too_low";
    public const string Rooted = "refusal_building_rooted";
    public const string TooEarly = "refusal_harvest_too_early";
}
