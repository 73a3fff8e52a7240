namespace Tessaroon.Client;

/// <summary>The recipes of a forge or lodge.</summary>
public sealed class Window_BuildCraftScript
{
    /// <summary>The building and its level.</summary>
    public record struct Param(int BuildingID = 0, int BuildingLevel = 0);
}
