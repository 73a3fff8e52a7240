namespace Tessaroon.Client;

/// <summary>The window of a level on the road, or of the fight for an area of the city.</summary>
[Window(WindowType.Window_LevelInfo, "WorldMap/Window_LevelInfo", Level = 2, Modal = true)]
public sealed class Window_LevelInfoScript : LevelWindow
{
    protected override ConfLevelInfo? LevelOf(object? data) => data is Param asked ? ConfLevelInfo.Get(asked.LevelId) : null;

    public record struct Param(int LevelId);
}
