namespace Tessaroon.Engine;

/// <summary>Turns the stage into this frame's vertices.</summary>
public static class Painter
{
    internal static void Paint() { }
}
