namespace Tessaroon.Client;

/// <summary>The window of a lookout.</summary>
[Window(WindowType.WINDOW_STAGEPVP, "WorldMap/Window_StagePvp", Level = 2, Modal = true)]
public sealed class Window_StagePvpScript : LevelWindow
{
    protected override ConfLevelInfo? LevelOf(object? data) => (data as Param?)?.levelInfo;

    public readonly record struct Param(ConfLevelInfo levelInfo, bool isComplete, StagePvpFrom StagePvpFrom);
}
