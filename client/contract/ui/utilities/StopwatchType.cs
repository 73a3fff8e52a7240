namespace Tessaroon.Client;

/// <summary>The phases of loading that have a stopwatch.</summary>
public static class StopwatchType
{
    public const string ExcelTools = nameof(ExcelTools);
    public const string IconToObjectDictionary = nameof(IconToObjectDictionary);
    public const string ExploreSceneToObjectDictionary = nameof(ExploreSceneToObjectDictionary);
    public const string SwitchSceneUseTime = nameof(SwitchSceneUseTime);
}
