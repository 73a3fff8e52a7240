namespace Tessaroon.Client;

/// <summary>Offers to hurry the busy builder.</summary>
public sealed class Window_BuildQueueNotEnoughScript
{
    /// <summary>The work that is in the way, and what paying for it does.</summary>
    public record struct Param(
        int NeedTokNum = 0, int BuildingId = 0, int EndTime = 0, Action? NotarizeAc = null, Action? GetABuilderAc = null);
}
