namespace Tessaroon.Client;

/// <summary>The classes of a training camp.</summary>
public sealed class Window_BuildTrainScript
{
    /// <summary>The building and its level.</summary>
    public record struct Param(int BuildingID = 0, int BuildingLevel = 0);
}
