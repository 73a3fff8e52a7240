namespace Tessaroon.Client;

/// <summary>A countdown over a building, in server seconds.</summary>
public sealed class BuildingTimeData
{
    /// <summary>As the icon: somebody sleeps there, and no work is done.</summary>
    public const string Asleep = "Moon";

    public string icon = "";
    public int startTime, endTime;

    /// <summary>When the bar is full: in a batch, the end of the item in progress.</summary>
    public int progressEndTime;

    /// <summary>Runs when a bar finds the countdown over.</summary>
    public Action? callBack;
}
