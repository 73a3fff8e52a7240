namespace Tessaroon.Engine;

/// <summary>Starts threads that work beside the frames and end with the program. What fails there is logged.</summary>
public static class SideThread
{
    public static void Start(string name, Action work) => new Thread(work.Raise) { IsBackground = true, Name = name }.Start();
}
