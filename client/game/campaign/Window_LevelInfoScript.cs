namespace Tessaroon.Client;

/// <summary>Tells what awaits the player in a level, and starts the fight.</summary>
public sealed class Window_LevelInfoScript : UIWindow
{
    /// <summary>What the window is opened with.</summary>
    public sealed class Param
    {
        public int LevelId;
    }
}
