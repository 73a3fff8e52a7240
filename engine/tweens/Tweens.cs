namespace Tessaroon.Engine;

/// <summary>Starts, steps and ends all tweens.</summary>
public static class Tweens
{
    internal static void Update() { }
}
