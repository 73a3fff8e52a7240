namespace Tessaroon.Client;

/// <summary>The window of a lookout.</summary>
[Window(WindowType.WINDOW_STAGEPVP, "WorldMap/Window_StagePvp", Level = 2, Modal = true)]
public sealed class Window_StagePvpScript : LevelWindow
{
    protected override ConfLevelInfo? Asked => (Data as Param?)?.levelInfo;

    public readonly record struct Param(ConfLevelInfo levelInfo, bool isComplete, StagePvpFrom StagePvpFrom);
}
