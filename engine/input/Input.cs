namespace Tessaroon.Engine;

/// <summary>Keys, mouse and touches of this frame.</summary>
public static class Input
{
    internal static void Update() { }
}
